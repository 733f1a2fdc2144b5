import {PermissionsAndroid, Platform} from 'react-native'

/** An entry of the device's address book. */
export type Contact = {
  recordID: string
  givenName?: string
  familyName?: string
  phoneNumbers?: {label?: string; number: string}[]
  thumbnailPath?: string
}

const isAllowed = async () => {
  if (Platform.OS !== 'android') {
    const {requestPermissionsAsync} = await import('expo-contacts')
    return (await requestPermissionsAsync()).granted
  }
  const answer = await PermissionsAndroid.request('android.permission.READ_CONTACTS', {
    title: 'Contacts',
    message: 'This app would like to view your contacts.',
    buttonPositive: 'Allow',
  })
  return answer === 'granted'
}

/** The phone's address book; "denied" where the user keeps it closed. */
export const readContacts = async (): Promise<Contact[] | 'denied'> => {
  if (!(await isAllowed())) return 'denied'
  const {Contact: Book, ContactField} = await import('expo-contacts')
  const all = await Book.getAllDetails([
    ContactField.GIVEN_NAME,
    ContactField.FAMILY_NAME,
    ContactField.PHONES,
    ContactField.THUMBNAIL,
  ])
  return all.map(({id, givenName, familyName, phones, thumbnail}) => ({
    recordID: id,
    givenName: givenName ?? undefined,
    familyName: familyName ?? undefined,
    phoneNumbers: phones?.flatMap(({label, number}) => (number ? [{label, number}] : [])),
    thumbnailPath: thumbnail ?? undefined,
  }))
}
