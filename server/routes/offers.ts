import {carriers} from '../fixtures/delivery'
import {on} from '../router'

on('getPresellDeliveryMethods', {GET: () => carriers})
