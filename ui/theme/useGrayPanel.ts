import {useAppSelector} from '@/store'
import {useTheme} from './useTheme'

/** The ground of tab bars and grey buttons. It has to stand out from the page, even where no theme is set. */
export const useGrayPanel = () => {
  const given = useAppSelector(state => state.colorTheme.themeGrayBackgroundColor)
  const {isDark} = useTheme()
  return given || (isDark ? '#3B3B3B' : '#dfddd6')
}
