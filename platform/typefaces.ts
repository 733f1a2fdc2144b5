import {Inter_400Regular} from '@expo-google-fonts/inter/400Regular'
import {Inter_600SemiBold} from '@expo-google-fonts/inter/600SemiBold'
import {Outfit_300Light} from '@expo-google-fonts/outfit/300Light'
import {Outfit_400Regular} from '@expo-google-fonts/outfit/400Regular'
import {Outfit_500Medium} from '@expo-google-fonts/outfit/500Medium'
import {Outfit_600SemiBold} from '@expo-google-fonts/outfit/600SemiBold'

/** The files of the app's typefaces, by the names that `ui/theme/fonts` gives them. */
export const typefaces = {
  'Inter-Regular': Inter_400Regular,
  'Inter-Regular_SemiBold': Inter_600SemiBold,
  'ClashDisplayVariable-Bold_Light': Outfit_300Light,
  'ClashDisplayVariable-Bold_Regular': Outfit_400Regular,
  'ClashDisplayVariable-Bold_Medium': Outfit_500Medium,
  'ClashDisplayVariable-Bold_Semibold': Outfit_600SemiBold,
}
