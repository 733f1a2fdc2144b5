/** Asks the browser to copy what is selected. It tells whether it has. */
const copySelected = (text: string) => {
  const field = document.createElement('textarea')
  field.value = text
  document.body.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  return isCopied
}

/** Fails if nothing was copied: browsers may refuse it some time after a press. */
export const copyText = async (text: string) => {
  try {
    await navigator.clipboard.writeText(text)
  } catch {
    // Missing where the page isn't served securely, and forbidden in some other apps' browsers.
    if (!copySelected(text)) throw new Error('The browser has copied nothing')
  }
}
