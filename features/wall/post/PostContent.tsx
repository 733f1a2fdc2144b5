import {StyleSheet, View} from 'react-native'

import type {Post} from '@/api/records/wall'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {PostPictures, type PictureActions} from './PostPictures'
import {TaggedItems} from './TaggedItems'

const styles = StyleSheet.create({text: {paddingHorizontal: space.page}})

/** What somebody wrote, with its pictures and the pieces named in it. */
export function PostContent({post, ...actions}: {post: Post} & PictureActions) {
  return (
    <View style={{gap: 12}}>
      {!!post.name && (
        <Text type="body" font="BodyNormal" style={styles.text}>
          {post.name}
        </Text>
      )}
      <PostPictures post={post} {...actions} />
      <TaggedItems items={post.items} />
    </View>
  )
}
