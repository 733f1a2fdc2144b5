import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {openStore} from '@/store'
import {withStore} from '@/testing/withStore'
import {OverlayHost} from '@/ui/overlay/Overlay'
import {reportReasons, SendReportMenuPortal} from './SendReportMenuPortal'

afterEach(() => jest.restoreAllMocks())

test('a report needs a reason in words or from the list, and thanks only once the server has it', async () => {
  const sent: unknown[] = []
  let status = 500
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    sent.push(JSON.parse(String(request?.body)))
    return new Response('{}', {status})
  })
  const store = openStore()
  const Store = withStore(store)
  render(
    <Store>
      <OverlayHost>
        <SendReportMenuPortal options={reportReasons} itemId="gia" type="USER" useRadioSelect handleClose={jest.fn()} />
      </OverlayHost>
    </Store>,
  )
  const send = () => act(async () => fireEvent.press(screen.getByText('Send Report')))
  const thanks = () => screen.queryByText('Thank you for letting us know about the problem')

  await send()
  expect(store.getState().modalAlertMobile).toMatchObject({message: 'Select one of available options.'})
  fireEvent.press(screen.getByText('Other'))
  fireEvent.changeText(screen.getByPlaceholderText('Describe the problem'), '  ')
  await send()
  expect(screen.getByText('Description is required.')).toBeOnTheScreen()
  expect(sent).toEqual([])

  fireEvent.press(screen.getByText('False information'))
  await send()
  expect(thanks()).toBeNull()
  status = 200
  await send()
  expect(thanks()).toBeOnTheScreen()
  expect(sent[1]).toEqual({model_id: 'gia', type: 'USER', comment: 'False Information'})
})

test('half a report waits while it is closed, for its own subject alone', () => {
  const options = [{name: 'Reason', useInput: true, defaultChecked: true}]
  const open = (itemId: string) => {
    const {unmount} = render(<SendReportMenuPortal options={options} itemId={itemId} handleClose={jest.fn()} />, {
      wrapper: withStore(),
    })
    return {field: screen.getByPlaceholderText('Describe the problem'), close: unmount}
  }
  const first = open('gia')
  fireEvent.changeText(first.field, 'She never')
  first.close()
  const other = open('ivy')
  expect(other.field).toHaveProp('value', '')
  other.close()
  expect(open('gia').field).toHaveProp('value', 'She never')
})
