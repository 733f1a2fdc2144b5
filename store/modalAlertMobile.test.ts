import {openAlertMobile, reducer} from './modalAlertMobile'

const shown = reducer(undefined, openAlertMobile('error', 'Too long', undefined, undefined, undefined, 5000))

test('an alert without a text or a kind leaves the last one as it is', () => {
  expect(reducer(shown, openAlertMobile('error', undefined))).toBe(shown)
  expect(reducer(shown, openAlertMobile('success', ''))).toBe(shown)
  expect(reducer(shown, openAlertMobile('' as 'error', 'Saved'))).toBe(shown)
})

test('the next alert takes nothing over from the last one, and the same text shows again', () => {
  const next = reducer(shown, openAlertMobile('error', 'Too long'))
  expect(next).not.toBe(shown)
  expect(next).toEqual({type: 'error', message: 'Too long'})
})
