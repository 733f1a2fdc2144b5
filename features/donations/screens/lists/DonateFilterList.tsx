import {OrderTabs} from './OrderTabs'

export const DonateFilterList = () => <OrderTabs kind="donation" />
