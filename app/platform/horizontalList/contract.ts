import type { ReactElement, Ref } from "react"
import type { FlatList, FlatListProps } from "react-native"

/** A list to scroll sideways, amid other things that are swiped. */
export type HorizontalList = <Item>(
  props: Omit<FlatListProps<Item>, "horizontal"> & { ref?: Ref<FlatList<Item>> },
) => ReactElement
