import {Interest} from '@/features/interests/Interest'
import {Screen} from '@/ui/frame/Screen'
import type {ScreenProps} from '@/ui/screen'

/** So far the account's settings are the interests of its profile. */
export function SettingsScreen({route}: ScreenProps<'SettingsScreen'>) {
  const isSelectedBrands = !!route.params?.isSelectedBrands
  return (
    <Screen title={isSelectedBrands ? undefined : 'Personalisation'}>
      <Interest isSelectedBrands={isSelectedBrands} />
    </Screen>
  )
}
