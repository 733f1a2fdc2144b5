import {groups} from '../fixtures/notifications'
import {textOf} from '../input'
import {activitiesOf, unreadOf} from '../records/notifications'
import {page} from '../page'
import {on} from '../router'

on('unread_notifications', {GET: ({me}) => unreadOf(me)})
on('activitiesGroups', {GET: () => groups})
on('activities', {GET: ({query, me}) => page(activitiesOf(me, textOf(query.get('group_id'))), query)})
