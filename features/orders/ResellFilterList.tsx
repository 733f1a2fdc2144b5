import {useTranslate} from '@/ui/i18n/useTranslate'
import {useNavigate} from '@/ui/navigate'
import {CustomTabView} from '@/ui/tabs/CustomTabView'
import {ItemPicker} from './ItemPicker'

const screens = [undefined, 'ResellOrdersFilterListScreen', 'ResellPurchaseFilterListScreen'] as const

/** Own items to sell, and the ways to sales and purchases. */
export function ResellFilterList() {
  const translate = useTranslate()
  const navigate = useNavigate()
  return (
    <CustomTabView
      routes={[
        {key: 'MyWardrobe', title: translate('My Wardrobe')},
        {key: 'Orders', title: translate('Orders')},
        {key: 'Purchases', title: translate('Purchases')},
      ]}
      // The other tabs have screens of their own. Who comes back from there finds the wardrobe, not an empty page.
      index={0}
      setIndex={index => {
        const screen = screens[index]
        if (screen) navigate(screen)
      }}
      renderScene={({key}) => key === 'MyWardrobe' && <ItemPicker title="Select an item for resale" />}
    />
  )
}
