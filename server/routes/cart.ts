import {data} from '../data'
import {on} from '../router'

on('getCartQuantity', {
  GET: ({me}) => ({
    quantity: data.cart.filter(({memberId}) => memberId === me.id).reduce((sum, {quantity}) => sum + quantity, 0),
  }),
})
