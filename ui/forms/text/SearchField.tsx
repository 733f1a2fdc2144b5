import type {ComponentProps} from 'react'

import {SearchIcon} from '@/ui/icons/SearchIcon'
import {colors} from '@/ui/theme/colors'
import {PillField} from './PillField'

type Props = Omit<ComponentProps<typeof PillField>, 'left' | 'icon'>

// Some searches name all that they can find. Smaller letters leave room for that.
const longest = 36
const small = {fontSize: 11}

/** The field of every search. */
export const SearchField = (props: Props) => (
  <PillField
    errorCode="search"
    returnKeyType="search"
    autoCapitalize="none"
    left={<SearchIcon size={18} color={colors.accent} />}
    customAfterStyles={!props.value && (props.placeholder?.length ?? 0) > longest && small}
    {...props}
  />
)
