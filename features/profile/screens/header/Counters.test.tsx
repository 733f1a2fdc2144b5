import {render, screen} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import {Counters} from './Counters'

test.each([
  ['one', 1, ['1 Item', '1 Follower', '1 Following']],
  ['none', 0, ['0 Items', '0 Followers', '0 Following']],
])('a profile names %s as one says it', (_, count, names) => {
  const profile = {id: 3, username: 'mona', wardrobe: count, followers: count, following: count}
  render(<Counters profile={profile} />, {wrapper: withNavigation()})
  for (const name of names) expect(screen.getByRole('button', {name})).toBeOnTheScreen()
})
