import {profileOf} from '../people'
import {on} from '../router'

on('guideStep', {
  GET: ({me}) => ({
    blocks: [
      {
        id: 1,
        meta_data: {block_type_name: 'NEW_GUIDE_SUMMARY', title: 'Your Wardrobe, Your Way', description: ''},
        user: profileOf(me, me),
      },
    ],
  }),
})
