import {useAppDispatch} from '@/store'
import {setActiveHeaderOption} from '@/store/activeHeaderOption'
import {useNavigate} from '@/ui/navigate'

/** Leads from an empty list to what members sell. */
export const useStartShopping = () => {
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  return () => {
    dispatch(setActiveHeaderOption('Discover'))
    navigate('MainScreen', {tab: 'pre-loved', wardrobeGeneratedTokenRedirect: Math.random()})
  }
}
