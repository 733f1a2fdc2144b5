import type {OrderItem, OrderLine} from '@/api/records/orders'
import {useNavigate} from '@/ui/navigate'
import {ProductOnList} from '../../ProductOnList'
import {rowPrice} from '../../rules'

/** An item that was bought or swapped; its picture leads to the item. */
export function OrderedItem({item}: {item: OrderLine | OrderItem}) {
  const navigate = useNavigate()
  const {id, name, currency}: OrderLine & OrderItem = item
  const {img, image, quantity, charity, school, presell}: OrderLine & OrderItem = item
  return (
    <ProductOnList
      productId={id}
      img={img || image}
      name={name}
      quantity={quantity}
      price={rowPrice(item)}
      currency={currency}
      isResellForCharity={charity}
      isResellForSchool={school}
      isPresell={presell}
      handleProductRedirect={productId => navigate('ProductDetailsScreen', {productId})}
    />
  )
}
