import {StyleSheet, View} from 'react-native'

import type {BlockLink, ContentBlock} from '@/api/records/blocks'
import {SectionHeader} from '@/features/blocks/SectionHeader'
import {useAppSize} from '@/ui/frame/useAppSize'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {useHomeLink} from '../parts/useHomeLink'

type Connection = BlockLink & {img: string; name: string}

const styles = StyleSheet.create({
  pictures: {flexDirection: 'row', flexWrap: 'wrap', gap: space.gap, paddingHorizontal: space.page},
  picture: {borderRadius: radius.picture, overflow: 'hidden'},
})

/** Pictures that each lead to a place to meet others. */
export function NewHomeSocialConnections({block}: {block: ContentBlock<Connection>}) {
  const {title, description} = block.meta_data ?? {}
  const openHome = useHomeLink()
  const width = (useAppSize().width - 2 * space.page - space.gap) / 2
  return (
    <View>
      <SectionHeader title={title} description={description} bgStoreColor="transparent" />
      <View style={styles.pictures}>
        {block.items?.map(({name, img, link}) => (
          <Touchable
            key={name}
            style={[styles.picture, {width}]}
            aria-label={name}
            onPress={() => openHome({link: {screen: link?.screen}})}
          >
            <FitWidthImage source={img} ratio={350 / 160} />
          </Touchable>
        ))}
      </View>
    </View>
  )
}
