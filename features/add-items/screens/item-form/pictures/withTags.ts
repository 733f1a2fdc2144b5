import type {UploadedFile} from '@/api/records/files'
import type {Category} from '@/api/records/startup'
import type {ItemForm} from '../formValues'

type Suggested = Pick<ItemForm, 'name' | 'description' | 'color'>

/**
 * Puts what the server has recognised on a photo into the fields that nobody has filled: empty ones, and those that
 * still hold the suggestion of an earlier photo.
 */
export const withTags = (form: ItemForm, tags: NonNullable<UploadedFile['tags']>, earlier?: Partial<Suggested>) => {
  const suggested = {name: tags.name, description: tags.description, color: tags.colors?.[0]?.value}
  const changes: Partial<ItemForm> = {}
  if (tags.categories?.length) changes.suggestedCategories = tags.categories as Category[]
  for (const field of ['name', 'description', 'color'] as const) {
    const value = suggested[field]
    if (value && (!form[field] || form[field] === earlier?.[field])) changes[field] = value
  }
  return changes
}
