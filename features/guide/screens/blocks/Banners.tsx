import {useState} from 'react'
import {View} from 'react-native'

import type {GuideBanner, StoryRecord} from '@/api/records/guide'
import {SectionHeader} from '@/features/blocks/SectionHeader'
import {Story, storiesOf} from '@/features/guide/story/Story'
import {useAppSelector} from '@/store'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {Carousel} from '@/ui/lists/Carousel'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import type {GuideBlockProps} from '../guide'

/** Flat banners, each of which tells a story. */
export function Banners({block}: GuideBlockProps<GuideBanner>) {
  const translate = useTranslate()
  const width = useAppSize().width - 100
  const guides = useAppSelector(state => state.guides.items)
  const [story, setStory] = useState<StoryRecord>()
  const {title} = block.meta_data ?? {}

  const open = ({guide}: GuideBanner) =>
    setStory(guides.find(one => String(one.id) === String(guide?.id ?? 1) && storiesOf(one).length))
  return (
    <View>
      {!!title && <SectionHeader title={translate(title)} bgStoreColor="transparent" />}
      <Carousel
        data={block.items ?? []}
        width={width + space.gap}
        peek={100 - space.gap - space.page}
        dots="below"
        style={{marginLeft: space.page}}
        renderItem={banner => (
          <Touchable aria-label={banner.title ?? translate('Story')} onPress={() => open(banner)}>
            <Image
              source={banner.img}
              style={{width, height: width * 0.221, borderRadius: radius.picture}}
              contentFit="cover"
              priority="high"
              alt=""
            />
          </Touchable>
        )}
      />
      {story && <Story story={[story]} openStory onClose={() => setStory(undefined)} />}
    </View>
  )
}
