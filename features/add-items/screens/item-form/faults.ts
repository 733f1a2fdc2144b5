import {typedAmount, typedPrice} from '@/lib/price'
import {offersOf, type ItemForm} from './formValues'
import {hasDelivery} from './listing/delivery'

const order = [
  'name',
  'description',
  'category',
  'size',
  'brand',
  'color',
  'productState',
  'currency',
  'costPrice',
  'charity',
  'school',
  'price',
  'delivery',
] as const
export type Fault = (typeof order)[number]

/** What the form still lacks, from top to bottom. An item that isn't offered to others needs little. */
export const faultsOf = (form: ItemForm, needsSize: boolean): Fault[] => {
  const {isForResale, isListed} = offersOf(form)
  const isEdited = form.id !== undefined
  const faults: Record<Fault, boolean> = {
    name: !form.name.trim(),
    description: isListed && !form.description.trim(),
    category: isListed && !form.category,
    size: isListed && needsSize && !form.size,
    brand: isListed && !form.brand,
    color: isListed && !form.color,
    productState: (isListed || isEdited) && !form.productState,
    currency: (isListed || isEdited) && !form.currency,
    costPrice: !!form.costPrice.trim() && typedAmount(form.costPrice) === undefined,
    charity: form.isResellForCharity && !form.charity,
    school: (form.isResellForSchool || form.isSwapForSchool) && !form.school,
    price: isForResale && !typedPrice(form.price),
    delivery: isListed && !hasDelivery(form.delivery),
  }
  return order.filter(name => faults[name])
}
