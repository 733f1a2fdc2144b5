import {useEffect} from 'react'

import {startAttribution} from '@/platform/attribution'
import {deviceModel, deviceUniqueId} from '@/platform/deviceInfo'
import {setPushUser, startPush} from '@/platform/push'
import {storage} from '@/platform/storage'
import {useAppSelector} from '@/store'
import {getMemberId} from '@/store/selectors'

/** Starts the services of other makers, and keeps what analytics says of the device. */
export const useServices = () => {
  const address = useAppSelector(({appConfig}) => appConfig.deviceInfo.device_ip)
  const userId = useAppSelector(getMemberId)

  useEffect(() => {
    startPush()
    startAttribution().catch(console.log)
    keepDevice().catch(console.log)
  }, [])
  useEffect(() => {
    if (address) storage.set('deviceIp', address).catch(console.log)
  }, [address])

  const handleCheckOneSignalExternalUserId = () => setPushUser(userId === undefined ? undefined : String(userId))
  useEffect(handleCheckOneSignalExternalUserId, [userId])
  return {handleCheckOneSignalExternalUserId}
}

const keepDevice = async () => {
  await storage.set('deviceModel', deviceModel())
  await storage.set('deviceUniqueId', await deviceUniqueId())
}
