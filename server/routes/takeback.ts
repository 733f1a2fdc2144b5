import {onOpen} from '../router'

const picture = (name: string) => `/pictures/banners/${name}.svg`

onOpen('getTakeBackTypes', {
  GET: () => ({
    items: [
      {id: 1, name: 'CHARITY', title: 'Charities', img: picture('charity')},
      {id: 2, name: 'RETAILER', title: 'Retailers', img: picture('retailer')},
      {id: 3, name: 'SCHOOL', title: 'Schools', img: picture('school')},
    ],
  }),
})

onOpen('getTakeBackScreenData', {
  GET: () => ({
    items: [{img: picture('take-back')}, {img: picture('second-life')}],
    meta_data: {title: 'Give Clothes Back', description: 'Drop off what you no longer wear, close to you.'},
  }),
})
