import {StyleSheet} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import type {GuideBlockProps} from '../guide'

const styles = StyleSheet.create({
  title: {fontSize: 13, lineHeight: 18, textAlign: 'center', textTransform: 'uppercase', paddingHorizontal: space.page},
})

/** A heading above the blocks that follow. */
export function BusinessHeader({block}: GuideBlockProps) {
  const translate = useTranslate()
  return (
    <Text type="heading" tone="secondary" style={styles.title}>
      {translate(block.meta_data?.title)}
    </Text>
  )
}
