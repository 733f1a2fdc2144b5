import type {BlockLink} from '@/api/records/blocks'
import {followBlockLink, type LinkPlace} from './followBlockLink'

const screen = {screen: 'MapScreen', params: {type: 'CHARITY'}}
const page = {path: 'https://shop.example.test'}
const tip = {params: {name: 'UPCYCLE'}}

test.each<[string, LinkPlace, BlockLink, unknown[]]>([
  ['an entry opens a screen', 'entry', {link_type: 'INSIDE', link: screen}, ['screen', 'MapScreen', screen.params]],
  ['an entry opens an outside page', 'entry', {link_type: 'EXTERNAL', link: page}, ['page', page.path]],
  ['an entry shows no tip', 'entry', {link_type: 'TIP', link: tip}, []],
  ['an entry without a type does nothing', 'entry', {link: screen}, []],
  ['a button shows a tip', 'button', {link_type: 'TIP', link: tip}, ['tip', 'UPCYCLE']],
  ['a button leads nowhere outside', 'button', {link_type: 'EXTERNAL', link: page}, []],
  [
    'a banner opens its screen whatever the type',
    'untyped',
    {link_type: 'TIP', link: screen},
    ['screen', 'MapScreen', screen.params],
  ],
  ['a link needs a screen', 'untyped', {link: tip}, []],
  ['a tip needs a name', 'button', {link_type: 'TIP', link: {}}, []],
  ['without a link nothing opens', 'entry', {link_type: 'INSIDE', link: null}, []],
])('%s', (_, place, element, expected) => {
  const opened: unknown[] = []
  followBlockLink(element, place, {
    openScreen: (...to) => opened.push('screen', ...to),
    openOutside: url => opened.push('page', url),
    checkTip: name => opened.push('tip', name),
  })
  expect(opened).toEqual(expected)
})
