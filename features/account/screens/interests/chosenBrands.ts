import type {Brand} from '@/api/records/startup'

/** Puts a brand first, or takes it out. */
export const toggled = (brands: Brand[], brand: Brand) => {
  const others = brands.filter(({id}) => id !== brand.id)
  return others.length < brands.length ? others : [brand, ...others]
}

export const moved = (brands: Brand[], from: number, to: number) => {
  const order = [...brands]
  order.splice(to, 0, ...order.splice(from, 1))
  return order
}
