import type {AlertButton} from './alert'
import {button, openDialog} from './dialog.web'

export type {AlertButton}

/** A dialog for what must not be missed. Without buttons it has one, "OK". */
export const alert = (title: string, message?: string, buttons: AlertButton[] = [{text: 'OK'}]) => {
  const dialog = openDialog('alertdialog', title, message)
  const press = ({onPress}: AlertButton) => {
    dialog.close()
    onPress?.()
  }
  const row = document.createElement('footer')
  row.append(...buttons.map(one => button(one.text, () => press(one), one.style)))
  dialog.append(row)

  // The Escape key takes the harmless way out, if there is one.
  const wayOut = buttons.length === 1 ? buttons[0] : buttons.find(({style}) => style === 'cancel')
  dialog.addEventListener('cancel', event => {
    event.preventDefault()
    if (wayOut) press(wayOut)
  })
}
