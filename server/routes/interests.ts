import {everyCategory} from '../fixtures/categories'
import {genders, sizes} from '../fixtures/dictionaries'
import {brandsOf, setSizes} from '../records/profiles'
import {ok, on} from '../router'

on('preferences', {
  GET: ({me}) => {
    const {genderId, sizes: sizeIds, categories, types} = me
    return {
      gender: genders.filter(({id}) => id === genderId),
      types: types.map(value => ({id: value, value})),
      categories: everyCategory
        .filter(({id}) => categories.includes(Number(id)))
        .map(({id, name, path}) => ({id, value: name, name, path})),
      sizes: sizes.flatMap(({type, values}) =>
        values
          .filter(({id}) => sizeIds.includes(id))
          .map(({id, value}) => ({
            id,
            value,
            type: type === 'clothes' ? 'sizes_clothing' : 'sizes_footwear',
            group: {name: type === 'clothes' ? 'Clothing' : 'Shoes'},
            data: {table: {print: value, international: value}},
          })),
      ),
      colours: [],
      brands: brandsOf(me),
    }
  },
  POST: ({me, body}) => {
    setSizes(me, 'clothes', body.sizes_clothing)
    setSizes(me, 'footwear', body.sizes_footwear)
    return ok
  },
})
