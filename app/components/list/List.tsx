/*
 * Draws the rows of `data` in a FlashList, inside a box that either fills its parent or takes a
 * fixed size. On each render the hooks turn the props into what the list needs: a stable copy of
 * the items, a refresh control, a footer and a viewability handler. The load's `status` drives the
 * refresh control and also goes to the surrounding context, where descendants such as the empty
 * state can read it without being handed it.
 */
import type { ComponentType, ReactElement, Ref } from "react"
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native"
import { observer } from "mobx-react-lite"
import { FlashList, type FlashListProps, type FlashListRef } from "@shopify/flash-list"
import { Box } from "@/components/box/Box"
import { containingFailures } from "@/components/failure/containingFailures"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import type { OperationStatus } from "@/models/helpers/status"
import { EmptyListState } from "./EmptyListState"
import { getListKey, type ListEntry } from "./getListKey"
import { ListCell } from "./ListCell"
import { ListProvider } from "./ListContext"
import { ListSeparator } from "./ListSeparator"
import { measuredWhileShown } from "./measuredWhileShown"
import type { NoDataViewProps } from "./NoDataView"
import { useCompensatedFooter } from "./useCompensatedFooter"
import { useRefreshControl } from "./useRefreshControl"
import { useRowsInView } from "./useRowsInView"
import { useStableItems } from "./useStableItems"

type ListSize = { height: number; width: number }

export type ListProps<Item extends ListEntry> = Omit<
  FlashListProps<Item>,
  "data" | "ListEmptyComponent" | "ListFooterComponent" | "style"
> & {
  ref?: Ref<FlashListRef<Item>>
  data: readonly Item[]
  status?: OperationStatus
  refresher?: () => void
  emptyState?: NoDataViewProps
  error?: string
  /**
   * Does more than set the box's size in place of `flex: 1`: it also gives the empty state its
   * height and marks the list as fixed in size, so that the footer makes up for the
   * lost-connection banner.
   */
  estimatedListSize?: ListSize
  extendsToBottomEdge?: boolean
  disableAnimations?: boolean
  removeSeparator?: boolean
  ListEmptyComponent?: ComponentType
  ListFooterComponent?: ComponentType | ReactElement
  style?: StyleProp<ViewStyle>
}

/**
 * Both are made once, outside the component: wrapping during a render would give a new component
 * type each time, and React would then mount all cells anew.
 */
const RisingCell = measuredWhileShown(containingFailures(ListCell))
const StillCell = measuredWhileShown(containingFailures(View))

/** Opens at its top, though rows may arrive above others. A list that has to keep its place says so itself. */
const MOVES_WITH_ROWS = { disabled: true }

const ListBase = <Item extends ListEntry>({
  data,
  status,
  refresher,
  emptyState,
  error,
  estimatedListSize,
  extendsToBottomEdge = false,
  contentContainerStyle,
  disableAnimations = false,
  removeSeparator = false,
  ListEmptyComponent,
  ListFooterComponent,
  progressViewOffset,
  style,
  ...rest
}: ListProps<Item>) => {
  // Without refreshes, only what follows the last page brings nothing new.
  const items = useStableItems(data, refresher && status)
  // Comes out undefined unless there are both a refresher and a status, so the list can't be
  // pulled then.
  const refreshControl = useRefreshControl(refresher, status, progressViewOffset)
  const footer = useCompensatedFooter(ListFooterComponent, Boolean(estimatedListSize))
  const { tabBarCompensation } = useTabBarContext()
  const contentStyle = StyleSheet.flatten(contentContainerStyle)
  // The list sets its own bottom padding last, so the caller's has to be added in: with
  // `paddingVertical: 16` and a tab bar compensation of 50, a list that extends to the bottom edge
  // gets 66. The top keeps its 16.
  const paddingBottom = Number(contentStyle?.paddingBottom ?? contentStyle?.paddingVertical ?? 0)

  // The order of the props matters. Those before `rest` are defaults that a caller can replace,
  // such as the key extractor. Those after it hold in any case: the viewability handler and `data`
  // must work on the same `items`.
  return (
    <ListProvider value={{ status }}>
      <Box backgroundColor="background" style={[estimatedListSize ?? { flex: 1 }, style]}>
        <FlashList
          keyExtractor={getListKey}
          CellRendererComponent={disableAnimations ? StillCell : RisingCell}
          ItemSeparatorComponent={removeSeparator ? undefined : ListSeparator}
          refreshControl={refreshControl}
          ListEmptyComponent={
            ListEmptyComponent ? (
              <ListEmptyComponent />
            ) : (
              <EmptyListState {...{ error, refresher }} height={estimatedListSize?.height} {...emptyState} />
            )
          }
          maintainVisibleContentPosition={MOVES_WITH_ROWS}
          {...footer}
          {...rest}
          onViewableItemsChanged={useRowsInView(items, rest)}
          data={items}
          contentContainerStyle={[
            items.length === 0 && styles.emptyContent,
            contentStyle,
            { paddingBottom: paddingBottom + (extendsToBottomEdge ? tabBarCompensation : 0) },
          ]}
        />
      </Box>
    </ListProvider>
  )
}

/**
 * Lets the content of an empty list grow to the list's height, so that the empty state has room to
 * centre itself.
 */
const styles = StyleSheet.create({ emptyContent: { flexGrow: 1 } })

/** The app's vertical list, on a recycling list. */
export const List = observer(ListBase) as typeof ListBase
