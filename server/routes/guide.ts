import {guideBlocks, lastSeen, trending} from '../fixtures/guide'
import {marketplace} from '../fixtures/offers'
import {catalogue} from '../fixtures/products'
import {next} from '../next'
import {allListed, blockFor} from '../records/listed'
import {profileOf} from '../records/people'
import {on, onOpen} from '../router'
import {offersFor} from '../records/items'

const welcome = {name: 'FOR_YOU', title: 'Welcome to VESK', description: 'This is the feed that learns what you like.'}

onOpen('guideStep', {
  GET: ({me, query}) => {
    const summary = {
      id: 1,
      meta_data: {block_type_name: 'NEW_GUIDE_SUMMARY', title: 'Your Wardrobe, Your Way', description: ''},
      user: me && profileOf(me, me),
    }
    const only = query.get('only')
    const blocks = [summary, ...guideBlocks].filter(({meta_data}) => !only || meta_data?.block_type_name === only)
    return {blocks: blocks.map(block => blockFor(me, block)), tip: me?.username === 'gil' ? welcome : undefined}
  },
})

onOpen('getGuideMoreRecommendations', {
  GET: ({me}) => ({items: allListed(me, next(me, 'guide', catalogue.slice(80, 104)))}),
})
onOpen('getGuideMoreMarketplace', {
  GET: ({me}) => ({items: next(me, 'guide marketplace', offersFor(me, marketplace))}),
})
onOpen('getTrendingNow', {GET: ({me}) => ({blocks: [{items: allListed(me, trending)}]})})
on('recentlyViewed', {GET: ({me}) => ({items: allListed(me, lastSeen)})})
