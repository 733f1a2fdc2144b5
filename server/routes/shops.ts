import {data} from '../data'
import {alterations, excludedUrl, hollin, returnsBrands, sorrelby, testUrls, tidlow} from '../fixtures/shops'
import {textOf} from '../input'
import {on, onOpen} from '../router'

// The app asks at every start. Its shop pages bring their own script.
onOpen('getPageScripts', {GET: () => ({jquery: '', script: ''})})

on('getTidlow', {GET: () => ({items: tidlow})})
on('getSorrelby', {GET: () => ({items: sorrelby})})
on('getHollin', {GET: () => ({items: hollin})})
on('getAlterations', {GET: () => alterations})

on('getReturnsBrands', {
  GET: async ({me, query}) => {
    const phrase = textOf(query.get('phrase')).toLowerCase()
    // The answer to the first letter comes after that to the second.
    if (phrase === 'n') await new Promise(done => setTimeout(done, 2000))
    const mine = new Set(data.items.filter(({ownerId}) => ownerId === me.id).map(({brand}) => brand?.id))
    return {
      items: returnsBrands
        .filter(({name}) => name.toLowerCase().includes(phrase))
        .map(({id, logo}) => ({
          id,
          logo,
          wardrobe: mine.has(id),
          returns: [{new_url: '/outside/new-return', track_url: '/outside/track-return'}],
        })),
    }
  },
})

on('getBrowserTestUrls', {GET: () => testUrls})
on('getBrowserTestUrlsNotVerified', {GET: () => [excludedUrl]})
