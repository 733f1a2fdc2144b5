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

/** Tells whether the text was copied: browsers may refuse it some time after a press. */
export const copyText = async (text: string) => {
  try {
    await navigator.clipboard.writeText(text)
    return true
  } catch {
    // Missing where the page isn't served securely, and forbidden in some other apps' browsers.
    return copySelected(text)
  }
}
