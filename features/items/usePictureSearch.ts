import {useEffect, useEffectEvent, useState} from 'react'

import type {PictureSearchAnswer} from '@/api/records/home'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import type {Picture} from '@/platform/pictures'
import {wholeList} from '@/ui/lists/shownList'

type Asked = {version: string} & ({form: {img: Picture}} | {body: {img_url: string}})

/** What looks like a picture. It is asked for once: another picture needs a view of its own. */
export const usePictureSearch = (asked: Asked) => {
  const {send} = useServer()
  const [{answer, hasFailed}, setFound] = useState<{answer?: PictureSearchAnswer; hasFailed: boolean}>({
    hasFailed: false,
  })

  const search = () =>
    send('POST', api.searchByImage, {...asked, silent: true}).then(outcome =>
      setFound(outcome.ok ? {answer: outcome.data, hasFailed: false} : {hasFailed: true}),
    )
  const start = useEffectEvent(search)
  useEffect(() => void start(), [])
  const retry = () => {
    setFound({hasFailed: false})
    void search()
  }

  return {
    ...wholeList(answer?.items ?? []),
    info: answer?.info,
    isLoading: !answer && !hasFailed,
    hasFailed,
    retry,
    refresh: retry,
  }
}
