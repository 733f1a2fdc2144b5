import type {ShippingAddress} from '@/api/records/checkout'

/** The parts that are there. */
export const joined = (by: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(by)

/** An address in the lines that its choosers show. A line without its main part is left out. */
export const addressLines = (address: ShippingAddress) => {
  const {first_name, last_name, house_no, flat_no, street, city, postcode} = address
  return [
    first_name && last_name && `${first_name} ${last_name}`,
    joined(' ', joined('/', house_no, flat_no), street),
    city?.name && joined(', ', city.name, postcode),
  ].filter((line): line is string => !!line)
}
