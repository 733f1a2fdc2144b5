import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import type {OrderViewType, StatusEntry} from '@/api/records/orders'
import {dateTime} from '@/lib/dates'
import {openOutside} from '@/platform/openOutside'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import type {OpenedOrder} from './possibleActions'

type Props = {order: OpenedOrder; viewType?: OrderViewType; history: readonly StatusEntry[]}

const dot = 10
const styles = StyleSheet.create({
  number: {minHeight: size.touch, justifyContent: 'center'},
  step: {flexDirection: 'row', gap: 12},
  rail: {width: dot, alignItems: 'center', paddingTop: 5},
  dot: {width: dot, height: dot, borderRadius: dot / 2, backgroundColor: colors.accent},
  texts: {flex: 1, paddingBottom: space.l},
})
const useStyles = themed(theme => ({
  block: {gap: space.m, paddingTop: space.l, borderTopWidth: 1, borderTopColor: theme.borderBottomColor},
  line: {flex: 1, width: 2, marginBottom: -5, backgroundColor: theme.borderBottomColor},
}))

function Block({title, children}: {title: string; children: ReactNode}) {
  const themedStyles = useStyles()
  const translate = useTranslate()
  return (
    <View style={themedStyles.block}>
      <Text type="heading">{translate(title)}</Text>
      {children}
    </View>
  )
}

/** Tracking numbers, rating and past steps of an order, where there are any. */
export function OrderFacts({order, viewType, history}: Props) {
  const themedStyles = useStyles()
  const translate = useTranslate()
  const {parcel, rating} = order
  const labels = viewType && viewType !== 'BOUGHT' ? (parcel?.labels ?? []) : []
  const isRated = viewType === 'SOLD' || viewType === 'REQUEST'
  return (
    <>
      {labels.length > 0 && (
        <Block title="Carrier and tracking number">
          {labels.map(({number, tracking}) => (
            <Touchable key={number} role="link" style={styles.number} onPress={() => void openOutside(tracking)}>
              <Text type="name" tone="success">
                {number}
              </Text>
            </Touchable>
          ))}
        </Block>
      )}
      {!!rating?.value && (
        <Block title={isRated ? 'Buyer comment' : 'Your rate'}>
          {!!rating.comment && <Text type="body">{rating.comment}</Text>}
        </Block>
      )}
      {history.length > 0 && (
        <Block title="Status history">
          <View>
            {history.map(({id, name, created_at}, at) => {
              const isNow = at === history.length - 1
              return (
                <View key={id} style={styles.step}>
                  <View style={styles.rail}>
                    <View style={styles.dot} />
                    {!isNow && <View style={themedStyles.line} />}
                  </View>
                  <View style={styles.texts}>
                    <Text type={isNow ? 'name' : 'body'}>{translate(name)}</Text>
                    <Text type="note" tone="secondary">
                      {dateTime(created_at)}
                    </Text>
                  </View>
                </View>
              )
            })}
          </View>
        </Block>
      )}
    </>
  )
}
