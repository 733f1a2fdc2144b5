import type {NewMyWardrobeProps} from '@/features/wardrobe/grid/wardrobeGrid'
import type {Kind} from '../../kinds'
import {findWay, type Way} from '../findWay'

type Preset = {title: string; code: string; action: NonNullable<NewMyWardrobeProps['initialSelectedActionName']>}

const presets: Record<Kind, Preset[]> = {
  charity: [
    {title: 'Resell for charity', code: 'VIRTUAL_CHARITY', action: 'resell_for_charity'},
    {title: 'Free post donation', code: 'SEND_BY_POST', action: 'donate_external'},
  ],
  school: [
    {title: 'Resell for School', code: 'VIRTUAL_SCHOOL', action: 'resell_for_school'},
    {title: 'Swap', code: 'SWAP', action: 'swap_for_school'},
  ],
}

/** For what items are selected; nothing where they are only shown. */
export const selectionPreset = (kind: Kind, way?: Way) => findWay(presets[kind], way)?.action ?? ''
