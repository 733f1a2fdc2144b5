import type {AccountDeletion, Consents, LinkedAccount, Message, Payouts} from '../records/auth'
import type {Ok} from '../records/common'
import {answer, route} from '../route'

/** What members change about their own account. */
export const account = {
  checkEmail: route('api/account/check-email', {POST: answer<Ok & Message>()}),
  changeEmail: route('api/account/change-email', {POST: answer<Ok>()}),
  checkPhone: route('api/account/check-phone', {POST: answer<unknown>()}),
  changePhone: route('api/account/change-phone', {POST: answer<unknown>()}),
  updatePhone: route('api/account/phone', {POST: answer<unknown>()}),
  changePassword: route('api/account/password', {POST: answer<unknown>()}),
  changeUsername: route('api/account/username', {PUT: answer<unknown>()}),
  userWebsite: route('api/account/website', {POST: answer<unknown>()}),
  userDateOfBirth: route('api/account/date-of-birth', {POST: answer<unknown>()}),
  userBio: route('api/account/bio', {POST: answer<unknown>()}),
  userGender: route('api/account/gender', {POST: answer<unknown>()}),
  uploadAvatar: route('api/account/avatar', {POST: answer<Ok & {avatar: string}>()}),
  deleteAccount: route('api/account/deletion', {
    GET: answer<AccountDeletion>(),
    POST: answer<unknown>(),
    DELETE: answer<unknown>(),
  }),
  socialities: route('api/account/socialites/connect/{kind}', {POST: answer<{url: string}>()}, (kind: string) => ({
    kind,
  })),
  activeSocials: route('api/account/socials', {GET: answer<{active_socials: string[]}>()}),
  singleSocial: route(
    'api/account/socials/{provider}',
    {GET: answer<{social: LinkedAccount | null}>(), DELETE: answer<Ok>()},
    (provider: string) => ({provider}),
  ),
  notificationsSettings: route('api/core/notifications/settings', {GET: answer<Consents>(), POST: answer<unknown>()}),
  stripe: route('api/core/stripe', {GET: answer<Payouts>(), DELETE: answer<unknown>()}),
  stripeConnect: route('api/core/stripe/connect', {GET: answer<{url: string}>()}),
  paypalLoginStatus: route('api/core/paypal', {GET: answer<Payouts>()}),
  paypalLogin: route('api/core/paypal/login', {GET: answer<{url: string}>()}),
  paypalLogout: route('api/core/paypal/logout', {POST: answer<unknown>()}),
}
