import {addEventListener} from '@react-native-community/netinfo'

/** Without an answer the device cannot tell. */
export type NetworkReport = {isConnected: boolean | null}

/** Reports now and on each change whether the device is online. The answer ends the reports. */
export const watchNetwork = (onReport: (report: NetworkReport) => void): (() => void) => addEventListener(onReport)
