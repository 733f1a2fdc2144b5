import {useEffect, useEffectEvent, useState, type ComponentProps} from 'react'
import {View} from 'react-native'

import type {WardrobeItem} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useWardrobeChanged} from '@/api/useWardrobeChanged'
import {isOwnItem} from '@/features/wardrobe/isOwnItem'
import {useAppDispatch, useAppSelector} from '@/store'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {Screen} from '@/ui/frame/Screen'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {LoadFailure} from '@/ui/lists/LoadFailure'
import {Shimmer} from '@/ui/lists/Shimmer'
import {useLeaveForm, usePopTo} from '@/ui/navigate'
import {size, space} from '@/ui/theme/themed'
import {ItemForm} from './ItemForm'
import {useFormDictionaries} from './useFormDictionaries'

function FormSkeleton() {
  const translate = useTranslate()
  return (
    <View
      style={{gap: space.l, paddingHorizontal: space.page, paddingTop: space.xl}}
      role="progressbar"
      aria-label={translate('Loading')}
    >
      <Shimmer width={110} height={110} />
      {Array.from({length: 6}, (_, at) => (
        <Shimmer key={at} height={size.row} />
      ))}
    </View>
  )
}

/**
 * Shows the form once the item and all lists to choose from have loaded. With a part of them, a save would empty fields
 * of the item.
 */
export function LoadedItemForm({productId, ...form}: {productId?: Id} & Omit<ComponentProps<typeof ItemForm>, 'item'>) {
  const leave = useLeaveForm()
  const popTo = usePopTo()
  const dispatch = useAppDispatch()
  const userId = useAppSelector(({auth}) => auth.user?.id)
  const {send} = useServer()
  const wardrobeChanged = useWardrobeChanged()
  const dictionaries = useFormDictionaries()
  const [item, setItem] = useState<WardrobeItem>()

  const getProductDetails = useEffectEvent((id: Id) =>
    send('GET', api.singleProduct(id)).then(answer => {
      if (answer.ok && isOwnItem(answer.data, userId)) return setItem(answer.data)
      if (answer.ok || answer.notFound) dispatch(openAlertMobile('error', 'Item not found'))
      // The wardrobe that led here may still show it.
      if (answer.ok || answer.status === 404) wardrobeChanged()
      return leave(() => popTo('AddNewChoiceScreen'))
    }),
  )
  useEffect(() => {
    if (productId !== undefined) void getProductDetails(productId)
  }, [productId])

  if (dictionaries.isReady && (productId === undefined || item)) return <ItemForm item={item} {...form} />
  return (
    <Screen title={productId === undefined ? 'Add Item' : 'Edit Item'}>
      {dictionaries.hasFailed ? <LoadFailure onRetry={dictionaries.retry} /> : <FormSkeleton />}
    </Screen>
  )
}
