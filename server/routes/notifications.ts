import {data} from '../data'
import {groups} from '../fixtures/notifications'
import {idsOf, textOf} from '../input'
import {activitiesOf, activityOf, drop, markRead, unreadOf} from '../records/notifications'
import {hasAsked, ownerOf} from '../records/people'
import {acceptFriend} from '../records/relationships'
import {page} from '../page'
import {existing, Refusal} from '../refusals'
import {ok, on} from '../router'

on('unread_notifications', {GET: ({me}) => unreadOf(me)})
on('activitiesGroups', {GET: () => groups})
on('activities', {GET: ({query, me}) => page(activitiesOf(me, textOf(query.get('group_id'))), query)})

on('read_activity', {
  POST: ({params, me}) => {
    markRead([activityOf(me, params.id)])
    return ok
  },
})
on('remove_activity', {
  POST: ({params, me}) => {
    drop(me, [activityOf(me, params.id).id])
    return ok
  },
})
on('read_activities', {
  POST: ({body, me}) => {
    // Without a list all are meant; an empty one names none.
    const ids = 'activities' in body ? (idsOf(body.activities) ?? []) : undefined
    markRead(activitiesOf(me).filter(({id}) => !ids || ids.includes(id)))
    return ok
  },
})
on('remove_activities', {
  POST: ({body, me}) => {
    drop(me, idsOf(body.activities) ?? [])
    return ok
  },
})

on('answerActivity', {
  POST: ({params, me}) => {
    const activity = activityOf(me, params.id)
    const asker = data.activities.find(one => one.activity === activity)?.byId
    if (!asker || !hasAsked(asker, me.id) || params.action !== 'accept')
      throw new Refusal(422, {message: 'This is no longer possible.'})
    acceptFriend(me, asker)
    return {...ok, message: `You and ${ownerOf(asker).username} are friends now`}
  },
})

on('closeAdditionalBlock', {
  POST: ({params, me}) => {
    const id = Number(params.id)
    existing([1, 2].includes(id), 'hint')
    data.closedHints.push({by: me.id, id})
    return ok
  },
})
