import {FlashList, type FlashListProps, type FlashListRef, type ListRenderItem} from '@shopify/flash-list'
import {createContext, useContext, useEffect, useRef, type Ref, type RefObject} from 'react'
import {StyleSheet, View, type LayoutChangeEvent, type ViewStyle} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle} from 'react-native-reanimated'

import type {Id} from '@/api/route'
import {shadow} from '@/ui/theme/themed'
import type {Box, Drag, Tiles} from './dragger'
import {useDragOrder} from './useDragOrder'
import {useKeptPlace} from './useKeptPlace'

export type SortableGridProps<T> = Omit<FlashListProps<T>, 'data' | 'renderItem' | 'CellRendererComponent'> & {
  data: readonly T[]
  renderItem: ListRenderItem<T>
  /** Gets the old and the new place of a tile that was dragged. Without it nothing can be dragged. */
  onSortEnd?: (from: number, to: number) => void
  /** Whether a tile may go from one place to another. A tile that may not go to its own place can't be lifted. */
  canMove?: (from: number, to: number) => boolean
  /** The list scrolls to the top whenever this number changes. */
  scrollToTop?: number
  /** Names what the list shows. Under another name it starts at the top. */
  listId?: Id
  /** The rows in view stay in their place when others come or go above them. */
  keepsPlace?: boolean
}

// The handler that moves the menus with the scroll works only in an animated component.
const AnimatedList = Animated.createAnimatedComponent(FlashList) as unknown as typeof FlashList

type Motion = {drag?: Drag; box: Tiles['box']}
const MotionContext = createContext<Motion>({box: () => undefined})

/** How far a tile moves aside while another one is carried: the tiles between its old and its new place close up. */
const shift = ({drag, box}: Motion, index: number) => {
  if (!drag || index === drag.from) return [0, 0] as const
  const step = index > drag.from && index <= drag.to ? -1 : index < drag.from && index >= drag.to ? 1 : 0
  const here = box(index)
  const there = box(index + step)
  return here && there ? ([there.x - here.x, there.y - here.y] as const) : ([0, 0] as const)
}

type CellProps = {index: number; style: ViewStyle; ref?: Ref<View>; onLayout?: (event: LayoutChangeEvent) => void}

const GridContext = createContext<RefObject<Pick<FlashListRef<unknown>, 'getLayout'> | null>>({current: null})

/** A tile hears of its size a moment after it was drawn. The list throws if it no longer holds the tile by then. */
const useOnLayout = ({index, onLayout}: CellProps) => {
  const grid = useContext(GridContext)
  return (event: LayoutChangeEvent) => {
    if (grid.current?.getLayout(index)) onLayout?.(event)
  }
}

function Cell(cell: CellProps) {
  return <View {...cell} onLayout={useOnLayout(cell)} />
}

function MovingCell(cell: CellProps) {
  const {index, style} = cell
  const motion = useContext(MotionContext)
  const [translateX, translateY] = shift(motion, index)
  const isLifted = motion.drag?.from === index
  return (
    <Animated.View
      {...cell}
      onLayout={useOnLayout(cell)}
      style={[
        style,
        {
          opacity: isLifted ? 0 : 1,
          transform: [{translateX}, {translateY}],
          transitionProperty: 'transform',
          // At the end the tiles are in their new order: nothing may glide then.
          transitionDuration: motion.drag ? 180 : 0,
        },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  lifted: {position: 'absolute', zIndex: 1, boxShadow: shadow.floating, borderRadius: 5},
})

/** A grid of any length whose tiles are put in order by dragging, after a long press. */
export function SortableGrid<T>({
  data,
  renderItem,
  onSortEnd,
  canMove,
  scrollToTop,
  listId,
  keepsPlace,
  ...list
}: SortableGridProps<T>) {
  const grid = useRef<FlashListRef<T>>(null)
  useEffect(() => {
    if (scrollToTop) grid.current?.scrollToOffset({offset: 0, animated: true})
  }, [scrollToTop])
  useEffect(() => grid.current?.scrollToOffset({offset: 0, animated: false}), [listId])
  useKeptPlace(grid, data, keepsPlace ? list.keyExtractor : undefined, scrollToTop)
  const {paddingLeft, paddingHorizontal, padding} = StyleSheet.flatten(list.contentContainerStyle) ?? {}
  const left = Number(paddingLeft ?? paddingHorizontal ?? padding ?? 0)

  const box = (index: number): Box | undefined => {
    const layout = index >= 0 && index < data.length ? grid.current?.getLayout(index) : undefined
    if (!grid.current || !layout) return
    const {x, y, width, height} = layout
    const top = grid.current.getFirstItemOffset() - grid.current.getAbsoluteLastScrollOffset()
    return {x: x + left, y: y + top, width, height}
  }
  const {drag, gesture, x, y} = useDragOrder(
    {
      box,
      range: () => {
        const {startIndex, endIndex} = grid.current?.computeVisibleIndices() ?? {startIndex: 0, endIndex: -1}
        return [startIndex, endIndex]
      },
      scrollBy: distance => {
        const offset = Math.max(0, (grid.current?.getAbsoluteLastScrollOffset() ?? 0) + distance)
        grid.current?.scrollToOffset({offset, animated: false})
      },
      canMove: (from, to) => !canMove || canMove(from, to),
      height: () => grid.current?.getWindowSize().height ?? 0,
    },
    onSortEnd,
  )
  const lifted = useAnimatedStyle(() => ({transform: [{translateX: x.get()}, {translateY: y.get()}, {scale: 1.05}]}))
  const held = drag && data[drag.from]

  const content = (
    <GridContext value={grid}>
      <View style={{flexGrow: 1, flexShrink: 1}}>
        <AnimatedList
          // The list would follow a tile that was dragged away, hide new rows at its top, and stop on the way up there.
          maintainVisibleContentPosition={{disabled: true}}
          {...list}
          ref={grid}
          data={data}
          renderItem={renderItem}
          CellRendererComponent={onSortEnd ? MovingCell : Cell}
        />
        {held !== undefined && (
          <Animated.View
            style={[
              styles.lifted,
              {left: drag?.box.x, top: drag?.box.y, width: drag?.box.width, height: drag?.box.height},
              lifted,
            ]}
            pointerEvents="none"
          >
            {renderItem({item: held, index: drag?.from ?? 0, target: 'Cell'})}
          </Animated.View>
        )}
      </View>
    </GridContext>
  )
  if (!onSortEnd) return content
  return (
    <MotionContext value={{drag, box}}>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        {content}
      </GestureDetector>
    </MotionContext>
  )
}
