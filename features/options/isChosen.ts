import type {Id} from '@/api/route'
import type {Option} from './SelectOption'

/** What is chosen: one value, or the texts of several. */
export type Chosen = Id | readonly string[]

const textsOf = ({value, code, name, print, international}: Option) => [value, code, name, print, international]

/** Whether an option is among what is chosen. One text may hold several, with commas between them. */
export const isChosen = (option: Option, chosen?: Chosen) => {
  if (!chosen) return false
  if (typeof chosen !== 'object') return textsOf(option).includes(String(chosen))
  return chosen.some(text =>
    [text, ...text.split(',').map(piece => piece.trim())].some(
      piece => !!piece && (piece === option.value || piece === option.name),
    ),
  )
}

/** The same for the last level of the category tree, whose entries are known by their whole path. */
export const isPathChosen = ({path}: Option, chosen?: Chosen) =>
  !!path && (typeof chosen === 'object' ? chosen.includes(path) : chosen === path)
