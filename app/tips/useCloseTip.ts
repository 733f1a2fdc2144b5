import {useAppDispatch} from '@/store'
import {setTip} from '@/store/tips'

export const useCloseTip = () => {
  const dispatch = useAppDispatch()
  return () => void dispatch(setTip(null))
}
