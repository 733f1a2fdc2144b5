import type {Contact} from '@/api/records/device'
import {invitable, messageAddress, numberOf, sectionsOf} from './contacts'

const contact = (givenName: string, familyName = '', ...labels: string[]): Contact => ({
  recordID: givenName + familyName,
  givenName,
  familyName,
  phoneNumbers: labels.map((label, at) => ({label, number: String(at + 1)})),
})
const names = (contacts: Contact[]) => contacts.map(({recordID}) => recordID)

const all = [contact('amy', '', 'home'), contact('', 'Lane', 'home'), contact('Zed', '', 'home'), contact('Bo')]

test.each([
  ['phones list whoever has a number, capitals first', false, ['Lane', 'Zed', 'amy']],
  ['iPhones leave out who has no given name', true, ['Zed', 'amy']],
])('%s', (_, isIos, expected) => expect(names(invitable(all, isIos))).toEqual(expected))

test.each([
  ['the mobile number', ['work', 'mobile'], '2'],
  ['the first one where none is mobile', ['Mobile', 'work'], '1'],
  ['nothing without any', [], ''],
])('messages go to %s', (_, labels, number) => expect(numberOf(contact('Bo', '', ...labels))).toBe(number))

test('names stand under their letters, whatever their case, and the others last', () => {
  const contacts = ['zed', 'Émile', 'amy', 'Al', '4you'].map(name => contact(name))
  expect(sectionsOf(contacts).map(one => [one.letter, ...names(one.contacts)])).toEqual([
    ['A', 'Al', 'amy'],
    ['Z', 'zed'],
    ['#', '4you', 'Émile'],
  ])
})

test('no sign in a text or a number ends the message', () => {
  expect(messageAddress('+44 1', 'Me & you #1', true)).toBe('sms:+44%201&body=Me%20%26%20you%20%231')
  expect(messageAddress('1#', 'Hi', false)).toBe('sms:1%23?body=Hi')
})
