import type {Id} from '../route'
import type {Amount} from './common'

export type Language = {id: Id; key: string}
/** For each English text its translations by language key. */
export type Translations = Record<string, Record<string, string>>

/** A colour shows as its picture, else as its red, green and blue parts. */
export type Color = {id: Id; value: string; img?: string | null; rgb?: [number, number, number] | null}
export type ProductState = {id: Id; value: string; description?: string | null}
/** A group such as "Kids" lists its members. */
export type Gender = {id: Id; value: string; childs?: Gender[]}
export type Currency = {id: Id; code: string}
export type Size = {id: Id; value: string; international?: string}
export type SizeGroup = {type: 'clothes' | 'footwear'; values: Size[]}
export type Brand = {
  id: Id
  name: string
  logo?: string | null
  url?: string | null
  shopping?: boolean
  /** "dummy" keeps a place free among others. */
  type?: string
}
export type Region = {id: Id; name: string; logo?: string | null}

/** One node of the category tree, which is asked for level by level. */
export type Category = {
  id: Id
  name: string
  path: string
  slug: string
  description?: string
  /** 1 when there is nothing below. */
  leaf?: 0 | 1
  childs?: Category[]
  /** The two keys of the size table; without them the category needs no size. */
  sizes_group?: {target_type?: string; type?: string} | null
}

export type Dictionaries = {
  languages: Language[]
  colors: Color[]
  states: ProductState[]
  allow_actions: string[]
}

export type Position = string | number | null
export type WidgetConfig = {
  color_1?: string
  color_2?: string
  xOffset?: Position
  yOffset?: Position
  zIndex?: number
  direction?: string
  position?: string
  website_container_class?: string
  show_widget_btn?: boolean
}
export type AppConfigAnswer = {
  config: WidgetConfig
  translations?: Translations
  logo?: string
  image?: string
  url?: string | null
  coupon?: unknown
}

/** What may be done with an item, as the tiles of its form show it. */
export type ActionTile = {
  name: string
  description?: string
  delivery?: {price: Amount; currency: string} | null
  /** Always on. */
  defaultActive?: boolean
}

/** A dictionary and its current version; `action` names the dictionary. */
export type InitDataVersion = {version: string | number; action: string}

export type DeviceInfo = {
  device_ip?: string
  device_os: string
  device_type: string
  device_model: string
  device_browser: string
}

/** Colours that the server chose for the screens. Each screen has its own for those that are missing. */
export type ColorTheme = {
  theme?: 'light' | 'dark' | 'system' | null
  /** Text and icons. */
  themeMainFontColor?: string | null
  /** Screens and cards. */
  themeMainBackgroundColor?: string | null
  /** Grey screens, sections and lists. */
  themeGrayBackgroundColor?: string | null
  /** Secondary text. */
  themeGrayFontColor?: string | null
  /** Small text such as dates and descriptions. */
  themeGraySecondFontColor?: string | null
  /** Panels, forms and sheets. */
  homeGrayBackground?: string | null
  /** Tiles. */
  homeConnectBackground?: string | null
  /** Search bars and filter chips. */
  searchBarBackground?: string | null
  /** Lines between rows. */
  borderBottomColor?: string | null
  /** The person's name in the home header. */
  homeUsername?: string | null
}
export type AppTheme = {id: Id; name: string; setting?: ColorTheme | null; settings?: ColorTheme | null}
