import type {SentDetails} from '@/api/records/profiles'
import type {Details} from '../../useDetails'

/** A link as it is sent: what names neither a scheme nor a path gets "http://" in front. */
export const linkOf = (text: string) => {
  const link = text.trim()
  const isWhole = /^(\.*\/|(?!localhost)\w+:)/.test(link)
  return link && !isWhole ? `http://${link}` : link
}

/** What a save sends. A field that neither the server nor the member has filled stays out, and so keeps its value. */
export const sentDetails = (details: Details, isPage?: boolean) => {
  const {name, firstname, lastname, username, description, website, date_of_birth, gender} = details
  const all: SentDetails = {
    ...(isPage ? {name} : {profile_name: name, firstname, lastname}),
    username: username?.trim(),
    description,
    website: website && linkOf(website),
    date_of_birth: date_of_birth?.slice(0, 10) || undefined,
    gender_id: gender?.id,
  }
  const filled = Object.entries(all).filter(([, value]) => value !== undefined && value !== null)
  return Object.fromEntries(filled) as SentDetails
}
