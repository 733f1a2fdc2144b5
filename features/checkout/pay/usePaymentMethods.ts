import {useEffect} from 'react'

import {useAppDispatch, useAppSelector} from '@/store'
import {getPaymentsMethods} from '@/store/paymentMethods'

/** The services that money goes through. They usually are there from the start. */
export const usePaymentMethods = () => {
  const dispatch = useAppDispatch()
  const {items, error} = useAppSelector(state => state.paymentMethods)
  const isEmpty = !items.length
  useEffect(() => {
    if (isEmpty) dispatch(getPaymentsMethods())
  }, [isEmpty, dispatch])
  return {
    offers: (service: 'stripe' | 'paypal') => items.some(({name}) => name === service),
    hasFailed: isEmpty && !!error,
    retry: () => void dispatch(getPaymentsMethods()),
  }
}
