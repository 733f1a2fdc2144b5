import {useAppSelector} from '@/store'

/** Tells whether a service can pay earnings out. */
export const useIsPaidBy = () => {
  const methods = useAppSelector(({paymentMethods}) => paymentMethods.items)
  return (service: 'stripe' | 'paypal') => methods.some(({name}) => name === service)
}
