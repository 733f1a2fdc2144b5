import {useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import type {OrderKind, OrderViewType, StatusEntry} from '@/api/records/orders'
import {useOpenChat} from '@/features/people/useOpenChat'
import {SendReportMenuPortal} from '@/features/social/SendReportMenuPortal'
import {openOutside} from '@/platform/openOutside'
import {useAppSelector} from '@/store'
import {Button} from '@/ui/forms/Button'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CommentIcon} from '@/ui/icons/CommentIcon'
import {MessagesIcon} from '@/ui/icons/MessagesIcon'
import {ThumbIcon} from '@/ui/icons/ThumbIcon'
import {TrashIcon} from '@/ui/icons/TrashIcon'
import {useNavigate} from '@/ui/navigate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {Touchable} from '@/ui/Touchable'
import {
  mainActions,
  otherActions,
  partnerOf,
  type MainAction,
  type OpenedOrder,
  type OtherAction,
} from './possibleActions'
import {OrderFacts} from './OrderFacts'
import {RateUserModalContent} from './RateUserModalContent'
import {useOrderWork} from './useOrderWork'

type Props = {
  order: OpenedOrder
  orderType: OrderKind
  viewType?: OrderViewType
  orderStatusesHistory: readonly StatusEntry[]
  reload: () => void
  leave: () => void
}

const styles = StyleSheet.create({
  actions: {gap: space.m},
  row: {minHeight: size.touch, flexDirection: 'row', alignItems: 'center', gap: 12},
  upperCase: {textTransform: 'uppercase'},
})

const reason = [{name: 'Reason', useInput: true, defaultChecked: true, visible: false}]

type RowProps = {title: string; icon: ReactNode; color?: string; disabled?: boolean; onPress: () => void}

function ActionLine({title, icon, color, ...touchable}: RowProps) {
  const translate = useTranslate()
  return (
    <Touchable style={styles.row} {...touchable}>
      {icon}
      <Text type="name" style={[styles.upperCase, !!color && {color}]}>
        {translate(title)}
      </Text>
    </Touchable>
  )
}

/** What the viewer can do with an order, and what is known of its way. */
export function OrderActions({order, orderType, viewType, orderStatusesHistory, ...page}: Props) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const {isDark, danger} = useTheme()
  // Pure red is too dark to read on black.
  const red = isDark ? danger : '#FF0000'
  const viewer = useAppSelector(({auth}) => auth.user?.username)
  const {run, isBusy, cancelOrder, handleReportPurchaseProblem} = useOrderWork(order, page)
  const username = partnerOf(order, viewer)
  const item = order.item ?? order.items?.[0] ?? order.requests?.[0]?.item
  const chat = useOpenChat({username, itemId: item?.id})
  const [open, setOpen] = useState<'report' | 'rating'>()
  const close = () => setOpen(undefined)

  const main = (title: string, onPress: () => void) => (
    <VeskButton key={title} title={title} isLoading={isBusy} fill onPress={onPress} />
  )
  const tracked = viewType === 'BOUGHT' || orderType === 'resell' ? 'order' : 'swap'
  const buttons: Record<MainAction, () => ReactNode> = {
    accept: () => main('Accept', run.accept),
    decline: () => <Button key="decline" title="Decline" onPress={run.decline} />,
    withdraw: () => <Button key="withdraw" kind="danger" title="Cancel" onPress={run.withdraw} />,
    receive: () => main('Mark As Received', run.receive),
    track: () =>
      order.parcel?.labels?.map(({number, tracking}) => (
        <Button
          key={number}
          name={`${translate('Track your ')}${translate(tracked)}`}
          onPress={() => void openOutside(tracking)}
        />
      )),
    pay: () => main('Pay Securely', run.pay),
    label: () => main(order.status === 'COMPLETE_PAYMENT' ? 'Get Shipping Label' : 'Show Shipping Label', run.label),
    swapLabel: () => main('Get Shipping Label', run.swapLabel),
  }
  const lines: Record<OtherAction, RowProps> = {
    message: {title: 'Send message', icon: <MessagesIcon />, disabled: chat.isBusy, onPress: chat.openChat},
    rate: {title: 'Rate seller', icon: <ThumbIcon />, onPress: () => setOpen('rating')},
    discussion: {
      title: 'Go to Discussion',
      icon: <CommentIcon />,
      onPress: () => order.discussion && navigate('SingleDiscussionScreen', {id: order.discussion.id}),
    },
    report: {
      title: orderType === 'swap' ? 'Report swap problem' : 'Report purchase problem',
      icon: <CommentIcon />,
      onPress: () => setOpen('report'),
    },
    cancel: {title: 'Cancel order', icon: <TrashIcon color={red} />, color: red, onPress: cancelOrder},
  }

  const offered = mainActions(order, viewType, viewer)
  return (
    <>
      {offered.length > 0 && <View style={styles.actions}>{offered.map(action => buttons[action]())}</View>}
      <OrderFacts order={order} viewType={viewType} history={orderStatusesHistory} />
      <View>
        {otherActions(order, viewType).map(action => (
          <ActionLine key={action} {...lines[action]} />
        ))}
      </View>
      {open === 'report' && (
        <SendReportMenuPortal
          options={reason}
          itemId={order.id}
          type={orderType}
          useRadioSelect
          customHandleSubmit={async text => {
            const isSent = await handleReportPurchaseProblem(text)
            if (isSent) close()
            return isSent
          }}
          handleClose={close}
        />
      )}
      <BottomSheet label="Rate seller" isOpen={open === 'rating'} onClose={close}>
        <RateUserModalContent
          username={username}
          type={orderType === 'swap' ? 'swop' : 'order'}
          itemId={order.id}
          handleCloseModal={close}
          reload={page.reload}
        />
      </BottomSheet>
    </>
  )
}
