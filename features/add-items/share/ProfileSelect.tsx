import {useState} from 'react'
import {View} from 'react-native'

import type {AccountProfile} from '@/api/records/profiles'
import type {Id} from '@/api/route'
import {MenuRow} from '@/ui/forms/MenuRow'
import {RadioRow} from '@/ui/forms/RadioRow'

type Props = {
  profiles: readonly AccountProfile[]
  chosen?: Id
  /** None need be chosen. */
  hasEmpty?: boolean
  onChoose: (id?: Id) => void
}

const nobody = 'Select a profile'

/** Whose wardrobe the pictures go to. */
export function ProfileSelect({profiles, chosen, hasEmpty, onChoose}: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const choose = (id?: Id) => {
    setIsOpen(false)
    onChoose(id)
  }
  const name = profiles.find(({id}) => id === chosen)?.name
  return (
    <View>
      <MenuRow name={name ?? nobody} isBold={!!name} isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
      {isOpen && (
        <View role="radiogroup">
          {hasEmpty && <RadioRow name={nobody} isChosen={chosen === undefined} onPress={() => choose()} />}
          {profiles.map(profile => (
            <RadioRow
              key={profile.id}
              name={profile.name}
              isChosen={profile.id === chosen}
              onPress={() => choose(profile.id)}
            />
          ))}
        </View>
      )}
    </View>
  )
}
