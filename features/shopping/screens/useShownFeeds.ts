import {useState} from 'react'

import {useChanged} from '@/lib/useChanged'
import type {Params} from '@/ui/screen'
import {useKeptSearch} from './useKeptSearch'

export type Feed = 'foryou' | 'marketplace'
type Link = NonNullable<Params<'HomeScreen'>>

const choices = ['redirectToMarketplace', 'redirectToShopping', 'redirectToForYou']
/** Whether a link asks for more than one of the feeds as it was left. */
const beginsAnew = (link: Link) => Object.entries(link).some(([name, value]) => !!value && !choices.includes(name))

/** The feeds on show: the link says which, and what they begin with, until the member chooses one. */
export const useShownFeeds = (params: Params<'HomeScreen'>) => {
  const [link, setLink] = useState<Link>(params ?? {})
  const [visit, setVisit] = useState(0)
  const [isLed, setIsLed] = useState(true)
  const [chosen, setChosen] = useState<Feed>('foryou')
  useChanged(params, () => {
    const next = params ?? {}
    // Its page opens above the feeds, which stay as they are.
    if (next.webViewUrlParam) return
    setLink(next)
    setIsLed(true)
    if (beginsAnew(next)) setVisit(visit + 1)
    if (next.redirectToForYou) setChosen('foryou')
  })

  const kept = useKeptSearch(link.redirectFilterAlertId || undefined, visit)
  const keptIn = kept.marketplace ? 'marketplace' : kept.foryou && 'foryou'
  const feed = (isLed && keptIn) || chosen
  const {redirectToMarketplace, redirectToShopping} = isLed ? link : {}
  return {
    link,
    /** As a `key` it begins the feeds anew, though the link may be the same as before. */
    visit,
    kept,
    feed,
    isMarketplace: feed === 'marketplace' || !!redirectToMarketplace,
    isForYou: (feed === 'foryou' && !redirectToMarketplace) || !!redirectToShopping,
    choose: (next: Feed) => {
      setChosen(next)
      setIsLed(false)
    },
  }
}
