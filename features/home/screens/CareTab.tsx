import type {ComponentType} from 'react'

import {HangerIcon} from '@/ui/icons/HangerIcon'
import {colors} from '@/ui/theme/colors'
import {QuietTab} from './QuietTab'

type Props = {
  /** Shows a tip if the server has one of that name. */
  handleCheckTip: (name: string, value: number) => void
}

export const CareTab: ComponentType<Props> = () => (
  <QuietTab icon={<HangerIcon size={40} color={colors.accent} />} title="Care" text="A second life for your clothes." />
)
