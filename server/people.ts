import {data} from './data'

const same = (one: string | null, other: string) => one?.toLowerCase() === other.toLowerCase()

export const withUsername = (username: string) => data.members.find(member => same(member.username, username))

/** The default profile of the account with this address. */
export const withEmail = (email: string) =>
  data.members.find(({account, isDefault}) => isDefault && !!email && same(account.email, email))

/** People sign in by address or by user name. */
export const withLogin = (login: string) => withEmail(login) ?? withUsername(login)

export const nextId = () => Math.max(...data.members.map(({id}) => id)) + 1
