/*
 * Puts a cover header over an animated list and drives the header from the list's scroll offset.
 * The offset is written to a shared value on the UI thread, which the header reads and from which
 * a reaction tells the caller whether the cover has collapsed. The list's content starts with a
 * spacer as high as the cover, followed by the children and the items. A minimum content height,
 * computed from the measured list and the header's final threshold, keeps short content
 * scrollable.
 */
import { type ForwardedRef, forwardRef, type PropsWithChildren, type ReactElement, type Ref } from "react"
import { type FlatList, type FlatListProps, type NativeScrollEvent, StyleSheet, View } from "react-native"
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { Box, CoverImageHeader, type CoverImageHeaderProps } from "@/components/ComponentsIndex"
import { getCoverGeometry } from "@/components/cover-image-header/getCoverGeometry"
import { useTabBarContext } from "@/hooks/HooksIndex"
import { useCoverImgHeight } from "@/hooks/useCoverImgHeight"
import { useTheme } from "@/theme/ThemeIndex"
import { useMinContentHeight } from "./useMinContentHeight"

type HeaderProps = Pick<
  CoverImageHeaderProps,
  | "title"
  | "titleRef"
  | "subtitle"
  | "subtitleRef"
  | "avatarProps"
  | "ActionsComponent"
  | "coverImg"
  | "coverImgProps"
  | "coverImgHeight"
  | "badges"
>

/**
 * The header slot and the scroll handler are used by the component itself. Callers pass children
 * and their own onScroll instead.
 */
type ListProps<Item> = Partial<
  Omit<FlatListProps<Item>, "CellRendererComponent" | "ListHeaderComponent" | "onScroll">
>

/** The children stand above the items. */
export type CoverImageScrollerProps<Item = never> = PropsWithChildren<
  HeaderProps &
    ListProps<Item> & {
      /** The content runs under the bottom tab bar. */
      extendsToBottomEdge?: boolean
      /** Set to whether the cover has collapsed. */
      pastThreshold?: SharedValue<boolean>
      /**
       * Runs on the JS thread, after the event was handled on the UI thread, so it may lag behind
       * the cover.
       */
      onScroll?: (event: NativeScrollEvent) => void
    }
>

/**
 * In milliseconds, so at most about 125 events a second. Callers can override it, since their list
 * props are spread after it.
 */
const SCROLL_EVENT_INTERVAL = 8

/**
 * Strings get their index appended, so that equal ones differ: "a" at 0 and 2 becomes "a0" and
 * "a2". Other items must have a unique key of their own.
 */
const getItemKey = (item: unknown, index: number) =>
  typeof item === "string" ? `${item}${index}` : (item as { key: string }).key

const CoverImageScrollerBase = <Item,>(
  {
    title,
    titleRef,
    subtitle,
    subtitleRef,
    avatarProps,
    ActionsComponent,
    coverImg,
    coverImgProps,
    coverImgHeight: ownHeight,
    badges,
    extendsToBottomEdge = false,
    pastThreshold,
    contentContainerStyle,
    data = [],
    renderItem = () => null,
    onScroll,
    onLayout,
    children,
    ...listProps
  }: CoverImageScrollerProps<Item>,
  ref: ForwardedRef<FlatList<Item>>,
) => {
  const { colors } = useTheme()
  const fullHeight = useCoverImgHeight()
  // A height of 0 is kept, since only a missing one falls back to the full height.
  const coverImgHeight = ownHeight ?? fullHeight
  const { tabBarCompensation } = useTabBarContext()
  const { finalThreshold, measureList, minContentHeight } = useMinContentHeight()
  // Derived from the height in use, so a cover with its own height also collapses at its own
  // point.
  const { coverImgTransitionThreshold } = getCoverGeometry(coverImgHeight)

  const scrollProgress = useSharedValue(0)
  const scrollHandler = useAnimatedScrollHandler((event) => {
    scrollProgress.value = event.contentOffset.y
    // The handler is a worklet and can't call a plain JS function directly.
    if (onScroll) scheduleOnRN(onScroll, event)
  })
  useAnimatedReaction(
    () => scrollProgress.value > coverImgTransitionThreshold,
    (isPast, wasPast) => {
      // There is no earlier value on the first run, so the starting state is written too. After
      // that it is written on crossing the threshold and not on every scroll event. An offset
      // equal to the threshold isn't past it.
      if (isPast !== wasPast) pastThreshold?.set(isPast)
    },
    [coverImgTransitionThreshold, pastThreshold],
  )

  return (
    <Box flex={1}>
      {/* Over the list, but before it for the keyboard and screen readers. */}
      <Box zIndex="sunflower" pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <CoverImageHeader
          {...{
            title,
            titleRef,
            avatarProps,
            ActionsComponent,
            coverImg,
            coverImgProps,
            coverImgHeight,
            badges,
          }}
          {...(subtitle && subtitleRef && { subtitle, subtitleRef })}
          {...{ scrollProgress, finalThreshold }}
        />
      </Box>
      <Animated.FlatList
        keyExtractor={getItemKey}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={SCROLL_EVENT_INTERVAL}
        {...listProps}
        ref={ref as Ref<FlatList>}
        data={data}
        renderItem={renderItem}
        onScroll={scrollHandler}
        onLayout={(event) => {
          // The caller's onLayout was taken out of the list props, so it runs after this
          // measurement and can't replace it.
          measureList(event)
          onLayout?.(event)
        }}
        contentContainerStyle={[
          {
            minHeight: minContentHeight,
            paddingBottom: coverImgHeight + (extendsToBottomEdge ? tabBarCompensation : 0),
            backgroundColor: colors.background,
          },
          contentContainerStyle,
        ]}
        ListHeaderComponent={
          <>
            {/* Within the content, since Android doesn't scroll over margins around it. */}
            <View style={{ height: coverImgHeight }} />
            {children}
          </>
        }
      />
    </Box>
  )
}

/** The body of a detail screen: a list under a cover image that collapses as it scrolls. */
export const CoverImageScroller = forwardRef(CoverImageScrollerBase) as <Item = never>(
  props: CoverImageScrollerProps<Item> & { ref?: Ref<FlatList<Item>> },
) => ReactElement
