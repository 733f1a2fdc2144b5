import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'

/** Which step of giving a screen is. */
export function StepLabel({label}: {label: string}) {
  const translate = useTranslate()
  return <Text type="heading">{translate(label)}</Text>
}
