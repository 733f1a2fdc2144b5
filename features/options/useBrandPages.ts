import {useEffect, useState} from 'react'

import type {Brand} from '@/api/records/startup'
import type {Page} from '@/api/records/common'
import type {Answer} from '@/api/route'
import type {Url} from '@/api/table'
import {usePagedList} from '@/ui/lists/usePagedList'

type BrandsUrl = Url<{GET: Answer<Page<Brand>>}>

/**
 * Brands to choose from, page by page: `useBrandPages((page, phrase) => api.brands(page, 15, phrase))`. What is typed
 * into the search goes to `handleGetBrands`, and is asked for once it has rested. `brandPhrase` is what a list that opens
 * again starts with.
 */
export const useBrandPages = (addressOf: (page: number, phrase: string) => BrandsUrl | undefined) => {
  const [typed, setTyped] = useState('')
  const [phrase, setPhrase] = useState('')
  useEffect(() => {
    const timer = setTimeout(() => setPhrase(typed.trim()), 750)
    return () => clearTimeout(timer)
  }, [typed])
  const brands = usePagedList(page => addressOf(page, phrase), {version: '6.3'})
  return {brands, brandPhrase: typed, handleGetBrands: setTyped}
}
