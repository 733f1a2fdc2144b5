import type {Id} from '../route'

/** The signed-in user as the server sends it, with the counters that the app keeps up to date. */
export type User = {
  id: Id
  username: string
  name?: string | null
  firstname?: string | null
  email?: string | null
  phone?: string | null
  avatar?: string | null
  has_preferences_brands?: boolean
  unread_notifications?: number
  unread_messages?: number
  unread_price_alert?: number
  wishlist?: number
  price_alert?: number
  last_notification?: unknown
  password_authorized?: boolean
  /** The connected account of that network. */
  facebook?: string | null
  /** A developer's account. */
  dev?: boolean
  /** The mode in which the sign-in was made. */
  lastLoginType?: string
}
export type AccessData = {token?: string; expire_at?: string}
/** The app, as a sign-in describes it. */
export type AppInUse = {session: string; telescope: boolean; mobile_tracking_status: number}
/** What every successful sign-in answers. */
export type SignedIn = {user_data: User; access_data: AccessData}
/** A social network through which the server lets people in. */
export type SocialLoginType = {name: string; allow_register: boolean}
export type Message = {message: string}
export type NewPassword = {
  /** Only where the account has a password already. */
  previous_password?: string
  password: string
  password_confirmation: string
}
export type PasswordReset = {
  /** The address or user name. */
  value: string
  auth_code: string
  new_password: string
  new_password_confirmation: string
}
export type SignedUp = {status: 'success'; data: {user_data: {id: Id}}}
/** The proof of a social network that its member agrees. */
export type SocialProof = {
  accessToken?: string
  /** Twitter's token has two parts. */
  accessSecretToken?: string
  /** Instagram gives this in place of a token. */
  code?: string
  device: 'mobile_app'
  /** Guests send this and the next, too: they sign in, while members connect an account. */
  clientId?: string | null
  mobile_tracking_status?: number
}
/** The first answer to a social sign-in. Without `access_data` the person may not enter. */
export type SocialSignIn = {access_data?: AccessData; new_social_user?: boolean; profile_complete?: boolean}

export type Consents = {
  email_notifications: boolean
  push_notifications: boolean
  marketing_communication: boolean
  geolocation: boolean
}
/** The account at a social network that is linked to the own one. */
export type LinkedAccount = {avatar?: string | null; name?: string; email?: string | null}
/** The days until the account goes; 0 when nobody asked for that. */
export type AccountDeletion = {left: number}
/** Without an id no account for the earnings is connected. */
export type Payouts = {id: Id | null; status?: boolean}
