/** The words of a text that the server sends as HTML. */
export const withoutMarks = (html: string) => html.replace(/<[^>]*>/g, '')
