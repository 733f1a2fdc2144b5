import {config} from './config'
import type {Contact} from './contacts'

export type {Contact}

/** A page has no address book: the local server has one in its place, and may keep it closed. */
export const readContacts = async (): Promise<Contact[] | 'denied'> => {
  const answer = await fetch(`${config.coreUrl}/demo/contacts`)
  if (answer.status === 403) return 'denied'
  if (!answer.ok) throw new Error(`No contacts: ${answer.status}`)
  return (await answer.json()) as Contact[]
}
