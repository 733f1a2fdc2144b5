import {act, renderHookAsync} from '@testing-library/react-native'

import {useAddToVesk} from './useAddToVesk'

const pictures = ['a.jpg', 'b.jpg'].map(data => ({data, mimeType: 'image/jpeg'}))

test.each([
  ['all pictures become one item', false, [{images: [1, 2]}]],
  ['each picture becomes an item', true, [{images: [1]}, {images: [2]}]],
])('%s of the chosen profile, in their order', async (_, isSeparate, products) => {
  const addProducts = jest.fn(async (_order: object) => true)
  const ids = [new Promise<number>(resolve => setTimeout(resolve, 20, 1)), Promise.resolve(2)]
  const handleUploadPhoto = () => ids.shift()!
  const {result, rerenderAsync} = await renderHookAsync(
    (shared: typeof pictures) => useAddToVesk(shared, 7, {handleUploadPhoto, addProducts}),
    {initialProps: pictures},
  )
  if (isSeparate) await act(async () => result.current.toggleSeparate())
  await act(async () => {
    result.current.addToVesk()
    await new Promise(resolve => setTimeout(resolve, 40))
  })
  expect(addProducts.mock.calls).toEqual([[{profile_id: 7, order: expect.objectContaining({products})}]])
  expect(result.current.isAdded).toBe(true)

  // What is shared next waits to be added.
  await rerenderAsync(pictures.slice(1))
  expect(result.current.isAdded).toBe(false)
})
