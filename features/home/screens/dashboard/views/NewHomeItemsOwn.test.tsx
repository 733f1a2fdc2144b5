import {render, screen} from '@testing-library/react-native'

import {nextMoment, noteMoment} from '@/api/moments'
import {LikeButton} from '@/features/social/LikeButton'
import {withNavigation} from '@/testing/withStore'
import {DashboardProvider, type useDashboard} from '../DashboardContext'
import {NewHomeItemsOwn} from './NewHomeItemsOwn'

test('a like from another device shows, though the page of the item was seen before it', () => {
  jest.spyOn(console, 'log').mockImplementation()
  const coat = (like: boolean) => {
    const item = {id: 5, name: 'Coat', img: '/coat.svg', like, likes: Number(like)}
    noteMoment(item, nextMoment())
    return item
  }
  const seen = coat(false)
  render(
    <DashboardProvider value={{sheets: {}} as ReturnType<typeof useDashboard>}>
      <LikeButton {...seen} kind="items" record={seen} onLike={async () => true} />
      <NewHomeItemsOwn block={{id: 1, items: [coat(true)]}} />
    </DashboardProvider>,
    {wrapper: withNavigation()},
  )
  expect(screen.getAllByRole('button', {name: 'Like, 1', selected: true})).toHaveLength(2)
})
