import type {ReactNode} from 'react'
import {View} from 'react-native'

import type {Id} from '@/api/route'
import {RadioRow} from '@/ui/forms/RadioRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {LoadFailure} from '@/ui/lists/LoadFailure'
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
  isLoading?: boolean
  /** The options could not be loaded. */
  onRetry?: () => void
  /** Stands below the chosen option. */
  children?: ReactNode
}

/** A heading with options below it, of which one is chosen. */
export function ChooseOne<T extends {id: Id}>({title, options, chosen, nameOf, onChoose, ...rest}: Props<T>) {
  const translate = useTranslate()
  return (
    <View role="radiogroup" aria-label={translate(title)}>
      <Text type="heading" style={{marginBottom: space.m}}>
        {translate(title)}
      </Text>
      {rest.isLoading && !options.length && <MethodSkeleton />}
      {rest.onRetry && <LoadFailure onRetry={rest.onRetry} />}
      {options.map(option => {
        const isChosen = option.id === chosen?.id
        return (
          <View key={option.id}>
            <RadioRow name={nameOf(option)} isChosen={isChosen} onPress={() => onChoose(option)} />
            {isChosen && rest.children}
          </View>
        )
      })}
    </View>
  )
}
