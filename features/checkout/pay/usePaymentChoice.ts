import {useState} from 'react'

import type {Id} from '@/api/route'
import {useAppSelector} from '@/store'
import type {SecurePaymentProps} from '../SecurePayment'
import {noCard, payingCard, type PayingCard} from './card'

/** What a form's `SecurePayment` has chosen, and the properties that it needs. */
export const usePaymentChoice = () => {
  const methods = useAppSelector(state => state.paymentMethods.items)
  const [name, setName] = useState<string>()
  const [savedId, setSavedId] = useState<Id>()
  const [typed, setTyped] = useState(noCard)
  const method = methods.find(one => one.name === name) ?? methods[0]

  /** Undefined while no card will do. An order that needs none is paid by the method alone, unless one is typed. */
  const cardFor = (needsCard: boolean): PayingCard | undefined => {
    const isTyped = Object.values(typed).some(value => value.trim())
    return needsCard || isTyped ? payingCard(method?.name, typed, savedId) : 'none'
  }
  return {
    methodId: method?.id,
    cardFor,
    shown: {
      paymentMethod: method?.name,
      onChangePaymentMethod: setName,
      selectedCardId: savedId,
      handleSetCardId: setSavedId,
      onCardChange: setTyped,
    } satisfies SecurePaymentProps,
  }
}
