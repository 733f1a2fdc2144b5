import {data} from '../data'
import {firstHome, fullHome} from '../fixtures/home'
import {on, onOpen, Refusal} from '../router'
import {offerFor} from '../wardrobe'

on('getHome', {
  GET: ({me}) => {
    if (me.username === 'ida') throw new Refusal(500, {message: 'The home page is resting.'})
    const show = (...ids: number[]) =>
      ids.flatMap(id => data.items.filter(item => item.id === id)).map(item => offerFor(me, item))
    return {blocks: me.username === 'ada' ? fullHome(show) : firstHome(show)}
  },
})

onOpen('socialBlocks', {GET: () => ({items: []})})
