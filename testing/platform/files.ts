import type {LocalFile} from '../../platform/files'

export type {LocalFile}
export const mediaUrl = (path: string) => path
export const appendFile = async (form: FormData, field: string, {uri, type, name}: LocalFile) =>
  form.append(field, new Blob([uri], {type}), name)
