import {data} from '../data'
import {faqs, feedbackTopics, questions} from '../fixtures/support'
import {textOf} from '../input'
import {on, onOpen} from '../router'

onOpen('faqs', {GET: () => faqs})
onOpen('questionsCategories', {GET: () => ({items: questions})})

on('getFeedbackSubjects', {GET: () => feedbackTopics})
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
