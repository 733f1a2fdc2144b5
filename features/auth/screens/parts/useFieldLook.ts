import {themed} from '@/ui/theme/themed'

/** How the fields of the sign-in screens look, whatever they take. */
export const useFieldLook = themed(theme => ({
  input: {
    height: 54,
    borderRadius: 12,
    borderColor: theme.isDark ? '#535353' : '#dfddd6',
    backgroundColor: theme.isDark ? '#282829' : '#fff',
  },
  label: {marginTop: 2},
  error: {fontSize: 12, lineHeight: 16},
}))
