import {File} from 'expo-file-system'

/** A file on the device, as pickers and cameras give it. */
export type LocalFile = {uri: string; type: string; name: string}

/** The address of a file of which only the path is known. */
export const mediaUrl = (path: string) => (path.startsWith('/') ? `file://${path}` : path)

/** Adds a file to a form. The transport reads it through `bytes`, and can't open an address itself. */
export const appendFile = async (form: FormData, field: string, {uri, type, name}: LocalFile) => {
  const part = {type, name, bytes: () => new File(mediaUrl(uri)).bytes()}
  form.append(field, part as unknown as Blob)
}
