import {useEffect, useState} from 'react'

import type {SocialFeedItem} from '@/api/records/social-feed'
import {coverOf} from '@/platform/media'

/** The picture that stands for a video: one of its own, else its first frame. */
export const useCover = ({video, video_thumbnail, image}: SocialFeedItem) => {
  const given = video_thumbnail || image
  const [made, setMade] = useState<{of: string; picture?: string}>()
  useEffect(() => {
    if (!video || given) return
    let isOver = false
    void coverOf(video).then(picture => {
      if (!isOver) setMade({of: video, picture})
    })
    return () => {
      isOver = true
    }
  }, [given, video])
  return given || (made?.of === video ? made?.picture : undefined)
}
