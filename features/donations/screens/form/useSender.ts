import {useState} from 'react'

import {useRecord} from '@/api/useRecord'
import type {ShippingAddress} from '@/api/records/checkout'
import type {Id} from '@/api/route'
import {useServer} from '@/api/useServer'
import {useNavigate} from '@/ui/navigate'

/** Where a parcel comes from: the first address of the book, until another one is chosen there. */
export const useSender = () => {
  const {api, send} = useServer()
  const navigate = useNavigate()
  const {record} = useRecord(api.shippingDetails, {version: '3.0'})
  const [chosen, setChosen] = useState<ShippingAddress>()

  const choose = async (id: Id) => {
    const answer = await send('GET', api.editShippingDetails(id), {version: '3.0'})
    if (answer.ok) setChosen(answer.data)
  }
  return {
    address: chosen ?? record?.addresses[0],
    change: () => navigate('AddressesScreen', {handleSelectAddress: (id: Id) => void choose(id)}),
  }
}
