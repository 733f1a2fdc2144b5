import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {MenuRow} from '@/ui/forms/MenuRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {networks, type Network} from './networks'

type Props = {network: Network; isLinked: boolean; onPress: () => void}

/** A network, and the member's account there. */
export function NetworkRow({network, isLinked, onPress}: Props) {
  const translate = useTranslate()
  // The server tells nothing of accounts at Twitter.
  const {record} = useRecord(isLinked && network !== 'twitter' ? api.singleSocial(network) : undefined)
  const {avatar, name, email} = (isLinked && record?.social) || {}
  const label = networks[network]
  const state = isLinked ? translate('Connected') : `${translate('Connect ')}${label}`
  return (
    <MenuRow
      name={label}
      about={name || email || (avatar ? undefined : state)}
      icon={!!avatar && <Avatar url={avatar} place="chat" />}
      onPress={onPress}
    />
  )
}
