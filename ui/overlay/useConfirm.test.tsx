import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'

import {withStore} from '@/testing/withStore'
import {OverlayHost} from './Overlay'
import {useConfirm} from './useConfirm'

function Menu({remove}: {remove: () => Promise<boolean>}) {
  const confirm = useConfirm()
  return <Text onPress={() => confirm('Are you sure?', 'Delete', remove)}>Menu</Text>
}
const isAsking = () => !!screen.queryByText('Are you sure?')
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))

test('the question stands until its action has worked, and goes with whoever asked', async () => {
  const remove = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true)
  const shown = (isOpen = true) => <OverlayHost>{isOpen && <Menu remove={remove} />}</OverlayHost>
  const {rerender} = render(shown(), {wrapper: withStore()})
  expect(isAsking()).toBe(false)
  await press('Menu')
  await press('Delete')
  expect(isAsking()).toBe(true)
  await press('Delete')
  expect(isAsking()).toBe(false)

  await press('Menu')
  await press('Cancel')
  expect(isAsking()).toBe(false)
  expect(remove).toHaveBeenCalledTimes(2)

  await press('Menu')
  rerender(shown(false))
  expect(isAsking()).toBe(false)
})
