import type {GuideLinkItem} from '@/api/records/guide'
import {config} from '@/platform/config'
import {menus, targetOf} from './menus'

const inside = {link_type: 'INSIDE', link: {screen: 'PreResellScreen', params: {tab: 1}}} as const
const outside = {link_type: 'EXTERNAL', link: {path: 'https://care.example.test', screen: 'MapScreen'}} as const
const home = {screen: 'HomeScreen', params: {}}

test.each<[string, string, Partial<GuideLinkItem>, object]>([
  ['an entry opens its screen', 'NEW_GUIDE_SHOP', inside, {screen: 'PreResellScreen', params: {tab: 1}}],
  ['one without a screen leads to shopping', 'NEW_GUIDE_SHOP', {}, home],
  ['most menus know no outside pages', 'NEW_GUIDE_MORE', outside, {screen: 'MapScreen', params: {}}],
  [
    'own items hear of each tap',
    'NEW_GUIDE_ITEMS_I_OWN',
    inside,
    {params: {tab: 1, wardrobeGeneratedTokenRedirect: 7}},
  ],
  ['care leads to either', 'NEW_GUIDE_CARE', outside, {url: 'https://care.example.test'}],
  ['care without an address stays inside', 'NEW_GUIDE_CARE', {link_type: 'EXTERNAL', link: {path: ''}}, home],
  ['good deeds are outside pages', 'NEW_GUIDE_VESK_FOR_GOOD', outside, {url: 'https://care.example.test'}],
  ['or the web site', 'NEW_GUIDE_VESK_FOR_GOOD', inside, {url: config.webAppUrl}],
  [
    'also where the address is missing',
    'NEW_GUIDE_VESK_FOR_BUSINESS',
    {link_type: 'EXTERNAL'},
    {url: config.webAppUrl},
  ],
])('%s', (_, menu, entry, expected) => {
  expect(targetOf(menus[menu]!, {id: 1, title: 'Entry', ...entry}, 7)).toMatchObject(expected)
})
