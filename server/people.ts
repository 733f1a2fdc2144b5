import type {ActiveProfile} from '@/api/records/profiles'
import {data} from './data'
import {genders, regions} from './fixtures/dictionaries'
import type {Member} from './fixtures/members'

const same = (one: string | null, other: string) => one?.toLowerCase() === other.toLowerCase()

export const withUsername = (username: string) => data.members.find(member => same(member.username, username))

/** The default profile of the account with this address. */
export const withEmail = (email: string) =>
  data.members.find(({account, isDefault}) => isDefault && !!email && same(account.email, email))

/** People sign in by address or by user name. */
export const withLogin = (login: string) => withEmail(login) ?? withUsername(login)

export const nextId = () => Math.max(...data.members.map(({id}) => id)) + 1

export const ownerOf = (memberId: number) => {
  const {id, username, avatar} = data.members.find(member => member.id === memberId)!
  return {id, username, avatar}
}

/** A member's line in a list of people. */
export const rowOf = ({id, username, avatar, name}: Member) => ({
  id,
  username,
  avatar,
  name,
  wardrobe: data.items.filter(({ownerId}) => ownerId === id).length,
})

export const follows = (from: number, to: number) => data.follows.some(one => one.from === from && one.to === to)

/** A member as others see them. Their own profile tells more. */
export const profileOf = (member: Member, me?: Member) => {
  const {id, username, name, role, type, avatar, bio, website} = member
  const ratings = data.ratings.filter(({to}) => to === id)
  const open = {
    id,
    username,
    name,
    role,
    type,
    avatar,
    bio,
    website,
    wardrobe: data.items.filter(({ownerId}) => ownerId === id).length,
    followers: data.follows.filter(({to}) => to === id).length,
    following: data.follows.filter(({from}) => from === id).length,
    reviews: ratings.length,
    rating: ratings.reduce((sum, {value}) => sum + value, 0) / (ratings.length || 1),
    isFollowedBy: !!me && follows(me.id, id),
  }
  if (member !== me) return open
  const gender = genders.find(one => one.id === member.genderId)
  const region = regions.find(one => one.id === member.regionId)
  const own: ActiveProfile = {
    ...open,
    profile_group: groupOf(member),
    gender: gender ? {id: gender.id, name: gender.value} : null,
    region: region ? {id: region.id, name: region.name} : null,
    dev: member.dev,
    marketing: member.marketing,
    has_preferences_brands: member.hasChosenBrands,
    date_of_birth: member.dateOfBirth,
    firstname: member.firstname,
  }
  return own
}

/** The profiles of a member's account. */
export const profilesOf = ({account}: Member) => data.members.filter(member => member.account === account)

const groupOf = (member: Member) => profilesOf(member)[0]!.id
