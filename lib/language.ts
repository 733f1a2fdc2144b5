type Languages = {languages?: {id?: string | number; key?: string}[]; default_lang?: string | number}

/** The key of the language in use, such as "en", once the server has told it. */
export const languageKey = ({languages, default_lang}: Languages) =>
  languages?.find(({id}) => String(id) === String(default_lang))?.key?.toLowerCase()
