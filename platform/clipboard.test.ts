import {copyText} from './clipboard.web'

test.each([
  ['an older way helps where the page may not write', true, true],
  ['a browser that copies nothing is not believed to have copied', false, false],
])('%s', async (_, canCopy, isCopied) => {
  const field = {select: () => {}, remove: () => {}}
  Object.assign(globalThis, {
    navigator: {clipboard: {writeText: () => Promise.reject(new Error('NotAllowedError'))}},
    document: {createElement: () => field, body: {append: () => {}}, execCommand: () => canCopy},
  })
  expect(await copyText('https://vesk.example.test/list/7')).toBe(isCopied)
})
