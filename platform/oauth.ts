type Digest = (bytes: Uint8Array<ArrayBuffer>) => Promise<ArrayBuffer>

// OAuth also encodes what `encodeURIComponent` leaves alone.
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)

const joined = (...parts: Uint8Array[]) => new Uint8Array(parts.flatMap(part => [...part]))
const block = 64

const hmac = async (sha1: Digest, key: string, text: string) => {
  const bytes = new TextEncoder().encode(key)
  const short = bytes.length > block ? new Uint8Array(await sha1(bytes)) : bytes
  const padded = joined(short, new Uint8Array(block - short.length))
  const mixed = (mask: number) => padded.map(byte => byte ^ mask)
  const inner = await sha1(joined(mixed(0x36), new TextEncoder().encode(text)))
  return new Uint8Array(await sha1(joined(mixed(0x5c), new Uint8Array(inner))))
}

/** Signs a request as OAuth 1.0 asks for: `secrets` are those of the app and of the token, if there is one yet. */
export const signatureOf = async (
  sha1: Digest,
  method: string,
  url: string,
  fields: Record<string, string>,
  secrets: [app: string, token?: string],
) => {
  const sorted = Object.entries(fields)
    .map(([name, value]) => `${encode(name)}=${encode(value)}`)
    .sort()
  const text = [method, url, sorted.join('&')].map(encode).join('&')
  const [app, token = ''] = secrets
  return btoa(String.fromCharCode(...(await hmac(sha1, `${encode(app)}&${encode(token)}`, text))))
}

/** The fields of a request as its header carries them. */
export const oauthHeader = (fields: Record<string, string>) =>
  `OAuth ${Object.entries(fields)
    .map(([name, value]) => `${encode(name)}="${encode(value)}"`)
    .join(', ')}`
