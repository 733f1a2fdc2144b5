import {StyleSheet, View} from 'react-native'

import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {useNavigate} from '@/ui/navigate'
import {Card} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: space.gap},
  box: {flex: 1},
  about: {flexGrow: 1},
  button: {alignSelf: 'flex-start'},
})

/** Two ways to people whose wishes one could see. */
export function FindFriends({onConnect}: {onConnect: () => void}) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const ways = [
    {
      title: 'Search\n for friends',
      about: 'Find friends on VESK',
      button: 'Search',
      onPress: () => navigate('MainScreen'),
    },
    {title: 'Connect your\n contacts', about: 'Follow people you know', button: 'Connect', onPress: onConnect},
  ]
  return (
    <View style={styles.row}>
      {ways.map(({title, about, button, onPress}) => (
        <Card key={button} style={styles.box}>
          <Text type="name">{translate(title)}</Text>
          <Text type="note" tone="secondary" style={styles.about}>
            {translate(about)}
          </Text>
          <Button kind="smallSecond" title={button} style={styles.button} onPress={onPress} />
        </Card>
      ))}
    </View>
  )
}
