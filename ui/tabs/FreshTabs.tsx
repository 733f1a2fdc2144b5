import {useState, type ReactNode} from 'react'

import {useTranslate} from '../i18n/useTranslate'
import {CustomTabView} from './CustomTabView'

type Props<Tab extends string> = {tabs: readonly Tab[]; renderTab: (tab: Tab) => ReactNode}

/** Lists side by side, of which each begins anew when it is opened. */
export function FreshTabs<Tab extends string>({tabs, renderTab}: Props<Tab>) {
  const translate = useTranslate()
  const [index, setIndex] = useState(0)
  return (
    <CustomTabView
      routes={tabs.map(key => ({key, title: translate(key)}))}
      index={index}
      setIndex={setIndex}
      renderScene={({key}) => key === tabs[index] && renderTab(key)}
    />
  )
}
