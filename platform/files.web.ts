import type {LocalFile} from './files'

export type {LocalFile}

/** A browser knows addresses only. */
export const mediaUrl = (path: string) => path

/** Adds a file to a form. */
export const appendFile = async (form: FormData, field: string, {uri, type, name}: LocalFile) => {
  const bytes = await (await fetch(uri)).arrayBuffer()
  form.append(field, new Blob([bytes], {type}), name)
}
