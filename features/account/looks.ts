import {women} from '@/lib/genders'
import type {Looks} from '@/testing/look'
import type {AccountRoutes} from './routes'

export const looks: Looks<AccountRoutes> = {
  SettingsScreen: {
    member: 'uma',
    also: {
      details: {press: ['User Details/Bio']},
      panels: {press: ['Email', 'Phone', 'Payouts With Stripe', 'App Appearance']},
      consents: {press: ['Notifications And Other Consents', 'Password', 'Delete Account']},
      support: {params: {isSupport: true}},
    },
  },
  EditEmailInfoScreen: {},
  EditPhoneInfoScreen: {},
  EditProfileInfoScreen: {member: 'uma'},
  ProfilesScreen: {member: 'uma'},
  ProfilesNewScreen: {member: 'ben', also: {edit: {member: 'uma', params: {isEdit: true}}}},
  PersonaliseScreen: {member: 'uma'},
  EditSizesScreen: {member: 'uma', params: {type: 'clothes', genderId: women, header: 'Clothes'}},
  PaymentsScreen: {member: 'kay'},
  ChangePasswordScreen: {},
  ResetPasswordScreen: {},
  HelpAndSupportScreen: {},
  HowItWorksScreen: {},
  ConnectSocialMediaScreen: {},
  NotificationsAndConsentsScreen: {},
  BlockedScreen: {member: 'uma'},
  FeedbackScreen: {also: {past: {press: ['Past Suggestions']}}},
  MarketingEventScreen: {member: 'uma'},
}
