import {StyleSheet, View} from 'react-native'

import type {AppTheme} from '@/api/records/startup'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {useServer} from '@/api/useServer'
import {watchPerson} from '@/api/worker'
import {useAppSelector, useAppStore} from '@/store'
import {setColorTheme} from '@/store/colorTheme'
import {Radio} from '@/ui/forms/Radio'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Loaded} from '@/ui/lists/Loaded'
import {Shimmer} from '@/ui/lists/Shimmer'
import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {useColorScheme} from '@/ui/theme/useColorScheme'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  themes: {flexDirection: 'row', flexWrap: 'wrap', rowGap: space.m},
  theme: {width: '33.3%', minHeight: size.touch + 20, alignItems: 'center', justifyContent: 'center', gap: space.gap},
  name: {textTransform: 'capitalize'},
})

const skeleton = (
  <View style={styles.themes}>
    {[1, 2, 3].map(at => (
      <View key={at} style={styles.theme}>
        <Shimmer width={80} height={20} />
        <Shimmer width={20} height={20} radius={10} />
      </View>
    ))}
  </View>
)

let last = Promise.resolve()
/** Sends a choice once the one before is answered, or the server might keep that. The row may have been folded since. */
const afterLast = (send: () => Promise<void>) => {
  last = last.then(send)
}

/** The app's colours. A choice shows at once, whatever the server makes of it. */
export function AppAppearance() {
  const translate = useTranslate()
  const store = useAppStore()
  const {send} = useServer({outlives: true})
  const scheme = useColorScheme()
  const chosen = useAppSelector(({colorTheme}) => colorTheme.theme)
  const themes = useRecord(api.themes(scheme), {version: '8.0'})

  const choose = ({id, setting, settings}: AppTheme) => {
    const hasPersonGone = watchPerson(store.getState)
    afterLast(async () => {
      if (!hasPersonGone()) await send('POST', api.switchTheme(id), {repeats: true})
    })
    store.dispatch(setColorTheme(setting ?? settings, scheme))
  }
  return (
    <Loaded record={themes} skeleton={skeleton} isPart>
      {all => (
        <View style={styles.themes} role="radiogroup" aria-label={translate('App Appearance')}>
          {all.map(theme => (
            <Touchable
              key={theme.id}
              role="radio"
              aria-checked={theme.name === chosen}
              style={styles.theme}
              onPress={() => choose(theme)}
            >
              <Text type="name" style={styles.name}>
                {translate(theme.name)}
              </Text>
              <Radio isChosen={theme.name === chosen} />
            </Touchable>
          ))}
        </View>
      )}
    </Loaded>
  )
}
