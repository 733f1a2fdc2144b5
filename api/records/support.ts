import type {Id} from '../route'
import type {StoryRecord} from './guide'

/** Stories that explain the app, under one heading. */
export type FaqSection = {id: Id; name: string; color?: string; guides?: (StoryRecord & {name: string})[]}
/** A common question; its answer is the description. */
export type FaqCategory = {id?: Id; name: string; description: string}

export type FeedbackTopic = {id: Id; name: string}
export type PastFeedback = {id: Id; subject: string; description: string; created_at: string}
