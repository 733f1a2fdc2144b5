import type {ReactNode} from 'react'
import {View} from 'react-native'

import type {Id} from '@/api/route'
import {RadioRow} from '@/ui/forms/RadioRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Loaded, type ShownRecord} from '@/ui/lists/Loaded'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {MethodSkeleton} from './MethodSkeleton'

type Props<T> = {
  /** In English. */
  title: string
  options: T[]
  chosen?: T
  nameOf: (option: T) => string
  onChoose: (option: T) => void
  /** Where the options come from, unless they are there from the start. While they load again, those given stay. */
  asked?: ShownRecord<unknown>
  /** Stands below the chosen option. */
  children?: ReactNode
}

/** A heading with options below it, of which one is chosen. */
export function ChooseOne<T extends {id: Id}>({title, options, chosen, nameOf, onChoose, asked, children}: Props<T>) {
  const translate = useTranslate()
  const rows = options.map(option => {
    const isChosen = option.id === chosen?.id
    return (
      <View key={option.id}>
        <RadioRow name={nameOf(option)} isChosen={isChosen} onPress={() => onChoose(option)} />
        {isChosen && children}
      </View>
    )
  })
  return (
    <View role="radiogroup" aria-label={translate(title)}>
      <Text type="heading" style={{marginBottom: space.m}}>
        {translate(title)}
      </Text>
      {asked ? (
        <Loaded record={asked} isPart skeleton={<MethodSkeleton />} isFresh={!options.length}>
          {() => rows}
        </Loaded>
      ) : (
        rows
      )}
    </View>
  )
}
