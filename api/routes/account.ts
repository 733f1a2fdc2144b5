import type {LocalFile} from '@/platform/files'
import type {AccountDeletion, Consents, LinkedAccount, Message, NewPassword, Payouts} from '../records/auth'
import type {Ok} from '../records/common'
import {answer, change, route} from '../route'

/** What members change about their own account. */
export const account = {
  checkEmail: route('api/account/check-email', {POST: answer<Ok & Message, {email: string; unique: true}>()}),
  changeEmail: route('api/account/change-email', {POST: answer<Ok, {new_email: string; auth_code: string}>()}),
  checkPhone: route('api/account/check-phone', {POST: answer<Ok & Message, {phone: string; unique: true}>()}),
  changePhone: route('api/account/change-phone', {POST: answer<Ok, {new_phone: string; auth_code: string}>()}),
  updatePhone: route('api/account/phone', {POST: answer<Ok, {phone: string}>()}),
  changePassword: route('api/account/password', {POST: answer<Ok, NewPassword>()}),
  changeUsername: route('api/account/username', {PUT: change<Ok, {username: string}>()}),
  userWebsite: route('api/account/website', {POST: answer<Ok, {website: string}>()}),
  userDateOfBirth: route('api/account/date-of-birth', {POST: answer<Ok, {date_of_birth?: string}>()}),
  userBio: route('api/account/bio', {POST: answer<unknown, object>()}),
  userGender: route('api/account/gender', {POST: answer<unknown, object>()}),
  uploadAvatar: route('api/account/avatar', {POST: change<Ok & {avatar: string}, {avatar: LocalFile}>()}),
  deleteAccount: route('api/account/deletion', {
    GET: answer<AccountDeletion>(),
    POST: answer<AccountDeletion>(),
    DELETE: answer<Ok>(),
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
  notificationsSettings: route('api/core/notifications/settings', {
    GET: answer<Consents>(),
    POST: answer<Ok, Consents>(),
  }),
  stripe: route('api/core/stripe', {GET: answer<Payouts>(), DELETE: answer<Ok>()}),
  stripeConnect: route('api/core/stripe/connect', {GET: answer<{url: string}>()}),
  paypalLoginStatus: route('api/core/paypal', {GET: answer<Payouts>()}),
  paypalLogin: route('api/core/paypal/login', {GET: answer<{url: string}>()}),
  paypalLogout: route('api/core/paypal/logout', {POST: answer<Ok>()}),
}
