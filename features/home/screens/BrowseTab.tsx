import type {ComponentType} from 'react'

import type {ScrollMenus} from '@/ui/screen'
import {TagIcon} from '@/ui/icons/TagIcon'
import {colors} from '@/ui/theme/colors'
import type {BrowseFilter} from './browseFilters'
import {QuietTab} from './QuietTab'
import type {TabKey} from './shown'

export type BrowseTabProps = Pick<ScrollMenus, 'scrollHandler' | 'resetScrollSettings'> & {
  /** The tab within this one that a navigation named. */
  tabParam?: string | null
  componentName: TabKey
  activeScene: TabKey
  searchPhrase: string | null
  reload: boolean
  resetReloadState: () => void
  userToken?: string
  filtersProps: BrowseFilter[]
}

export const BrowseTab: ComponentType<BrowseTabProps> = () => (
  <QuietTab icon={<TagIcon size={40} color={colors.accent} />} title="Browse" text="New and pre-loved, side by side." />
)
