import {render, screen} from '@testing-library/react-native'

import {openStore} from '@/store'
import {withStore} from '@/testing/withStore'
import type {Label} from '../i18n/translate'
import {Button} from './Button'
import {Chip} from './Chip'
import {VeskButton} from './VeskButton'

const appConfig = {
  ...openStore().getState().appConfig,
  // The second entry shows whether somebody translates twice.
  translations: {Sale: {en: 'Rabatt'}, Rabatt: {en: 'Discount'}},
  languages: [{id: 1, key: 'en', name: 'English'}],
  default_lang: 1,
}
const press = () => {}

test.each([
  ['the main button', (label: Label) => <VeskButton {...label} onPress={press} />],
  ['any other button', (label: Label) => <Button {...label} onPress={press} />],
  ['a chip', (label: Label) => <Chip {...label} onPress={press} />],
])('%s translates its title once, and leaves a name as it is', (_, control) => {
  const {rerender} = render(control({title: 'Sale'}), {wrapper: withStore(openStore({appConfig}))})
  expect(screen.getByRole('button', {name: 'Rabatt'})).toBeOnTheScreen()
  rerender(control({name: 'Sale'}))
  expect(screen.getByRole('button', {name: 'Sale'})).toBeOnTheScreen()
})
