import {data, newId} from '../data'
import {faqs, feedbackTopics, questions} from '../fixtures/support'
import {check, textOf} from '../input'
import {Refusal} from '../refusals'
import {ok, on, onOpen} from '../router'

onOpen('faqs', {GET: () => faqs})
onOpen('questionsCategories', {GET: () => ({items: questions})})

on('getFeedbackSubjects', {GET: () => feedbackTopics})
on('feedbacks', {
  POST: ({me, body}) => {
    const description = textOf(body.description)
    const topic = feedbackTopics.find(({id}) => String(id) === textOf(body.subject_id))
    const isEvent = !!body.marketing
    check({
      description: !description && 'Please write something.',
      subject_id: !isEvent && !topic && 'Please choose a topic.',
      occurrence_date: isEvent && !/^\d{2}-\d{2}-\d{4}$/.test(textOf(body.occurrence_date)) && 'Please choose a date.',
    })
    if (isEvent && !me.marketing) throw new Refusal(422, {message: 'This profile cannot add events.'})
    // Events go to those who plan them, and are no suggestions.
    if (!isEvent)
      data.feedbacks.unshift({
        id: newId(),
        ownerId: me.id,
        subject: topic!.name,
        description,
        created_at: new Date().toISOString(),
      })
    return ok
  },
})
on('pastFeedbacks', {
  GET: ({me, query}) => {
    const phrase = textOf(query.get('phrase')).toLowerCase()
    const mine = data.feedbacks.filter(({ownerId}) => ownerId === me.id)
    return {
      items: mine
        .filter(({subject, description}) => `${subject} ${description}`.toLowerCase().includes(phrase))
        .map(({id, subject, description, created_at}) => ({id, subject, description, created_at})),
    }
  },
})
