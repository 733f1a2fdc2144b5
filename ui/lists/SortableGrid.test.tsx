import {act, renderAsync, screen} from '@testing-library/react-native'
import {Text} from 'react-native'

import {withStore} from '@/testing/withStore'
import {SortableGrid} from './SortableGrid'

const event = {nativeEvent: {layout: {x: 0, y: 0, width: 100, height: 40}}}

test.each([
  ['stays in place', undefined],
  ['can be dragged', () => {}],
])('a tile that %s may still measure itself when the list has become shorter', async (_, onSortEnd) => {
  const grid = (data: string[]) => (
    <SortableGrid data={data} renderItem={({item}) => <Text>{item}</Text>} onSortEnd={onSortEnd} />
  )
  const {rerenderAsync} = await renderAsync(grid(['Shirt', 'Coat']), {wrapper: withStore()})
  const views = screen.UNSAFE_root.findAll(({type, props}) => typeof type === 'string' && !!props.onLayout)
  expect(screen.getByText('Coat')).toBeOnTheScreen()
  const measure = views.map(({props}) => props.onLayout as (e: typeof event) => void)
  await rerenderAsync(grid([]))
  await act(async () => measure.forEach(one => one(event)))
})
