import {useState} from 'react'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import type {FormAccess} from '../useItemForm'

/** The server describes the item from its first picture. */
export const useGeneratedDescription = ({read, change}: FormAccess) => {
  const {send} = useServer()
  const [isGenerating, setIsGenerating] = useState(false)

  const handleGenerateNewDescription = async () => {
    const {pictures, description: before} = read()
    const id = pictures[0]?.id
    if (id === undefined || isGenerating) return
    setIsGenerating(true)
    const answer = await send('GET', api.generateDescriptionByPhoto(id))
    setIsGenerating(false)
    // What was typed meanwhile stays, and so does the text if the server has none.
    if (!answer.ok || !answer.data.description || read().description !== before) return
    change({description: answer.data.description})
  }
  return {isGenerating, handleGenerateNewDescription}
}
