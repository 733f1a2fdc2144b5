import {useEffect} from 'react'

import {requestReview} from '@/platform/storeReview'

/** Draws nothing: the system asks for the review. */
export function StoreReviewTipContent() {
  useEffect(() => void requestReview(), [])
  return null
}
