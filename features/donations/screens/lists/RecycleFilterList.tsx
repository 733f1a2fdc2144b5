import {OrderTabs} from './OrderTabs'

export const RecycleFilterList = () => <OrderTabs kind="upcycle" />
