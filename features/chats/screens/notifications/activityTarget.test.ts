import {activityTarget} from './activityTarget'

const visit = {wardrobeGeneratedTokenRedirect: 7, redirectBackToPreviousScreen: true}

test.each([
  ['a page of the web wins over a screen', {screen: 'A', params: {webViewUrlParam: '/sale'}}, {url: '/sale'}],
  ['a screen learns of the new visit', {screen: 'A', params: {id: 1}}, {screen: 'A', params: {id: 1, ...visit}}],
  ['without parameters it gets none', {screen: 'A'}, {screen: 'A', params: undefined}],
  ['nothing leads nowhere', null, undefined],
])('%s', (_, link, target) => {
  expect(activityTarget({link}, 7)).toEqual(target)
})
