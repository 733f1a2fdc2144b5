import {data} from '../data'
import {on} from '../router'

on('unread_notifications', {
  GET: ({me}) => {
    const {notifications = 0, messages = 0} = data.unread.get(me.id) ?? {}
    return {unread: notifications, notifications, messages}
  },
})
