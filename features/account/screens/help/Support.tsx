import {useState, type ReactNode} from 'react'
import {ScrollView, View} from 'react-native'

import type {FaqCategory} from '@/api/records/support'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {MenuRow} from '@/ui/forms/MenuRow'
import {ChevronLeftIcon} from '@/ui/icons/ChevronLeftIcon'
import {Loaded} from '@/ui/lists/Loaded'
import {useLayer} from '@/ui/overlay/useLayer'
import {Text} from '@/ui/Text'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  /** Stands above the questions. */
  header?: ReactNode
  /** Stands below them, if there are any. */
  footer?: ReactNode
}

const useStyles = themed(theme => ({
  page: {padding: space.page, gap: space.l},
  rows: {overflow: 'hidden'},
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: size.row,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderBottomColor,
  },
  name: {flex: 1},
}))

const titled = (text: string) => text.replace(/(^|\s)\S/g, letter => letter.toUpperCase())

/** Common questions; each opens its answer in the list's place. */
export function Support({header, footer}: Props) {
  const styles = useStyles()
  const questions = useRecord(api.questionsCategories, {version: '6.5'})
  const [chosen, setChosen] = useState<FaqCategory>()
  const close = () => setChosen(undefined)
  useLayer(chosen && close)

  if (chosen)
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <Touchable style={styles.title} onPress={close}>
          <ChevronLeftIcon size={16} />
          <Text type="heading" style={styles.name}>
            {titled(chosen.name)}
          </Text>
        </Touchable>
        <Touchable onPress={close}>
          <Text type="body">{chosen.description}</Text>
        </Touchable>
      </ScrollView>
    )
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {header}
      <Loaded record={questions}>
        {({items}) => (
          <>
            <View style={styles.rows}>
              {items.map(one => (
                <MenuRow key={one.name} name={titled(one.name)} isBold onPress={() => setChosen(one)} />
              ))}
            </View>
            {!!items.length && footer}
          </>
        )}
      </Loaded>
    </ScrollView>
  )
}
