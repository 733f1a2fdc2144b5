import {useEffect, useEffectEvent, useState} from 'react'

import type {WardrobeItem} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import {useServer} from '@/api/useServer'
import {useInFront} from '@/ui/overlay/inFront'

type Loaded = {item?: WardrobeItem; problem?: 'missing' | 'failed'}

/** One item, asked for whenever its page comes to the front. What is shown already stays meanwhile. */
export const useItemDetails = (id: Id, onLoad: (item: WardrobeItem) => void) => {
  const {api, send} = useServer()
  const inFront = useInFront()
  const [loaded, setLoaded] = useState<Loaded>({})

  const load = () =>
    void send('GET', api.singleProduct(id), {silent: true}).then(answer => {
      if (answer.ok && answer.data) {
        setLoaded({item: answer.data})
        onLoad(answer.data)
      } else if (answer.ok || answer.notFound) setLoaded({problem: 'missing'})
      else setLoaded(({item}) => (item ? {item} : {problem: 'failed'}))
    })
  const start = useEffectEvent(load)
  useEffect(() => {
    if (inFront) start()
  }, [inFront])

  return {
    ...loaded,
    load,
    retry: () => {
      setLoaded({})
      load()
    },
  }
}
