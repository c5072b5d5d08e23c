/*
 * Puts a header above a list of followed items, with a view for when the list is empty. Callers
 * supply the data and rows through the usual `FlatList` props. The cast at the export keeps the
 * component generic, which `observer` would otherwise lose.
 */
import { FlatList, type FlatListProps } from "react-native"
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { FOLLOW_ITEM_HEIGHT } from "@/components/department/FollowingItem"
import type { NoDataViewProps } from "@/components/list/NoDataView"
import { useTabBarContext } from "@/hooks/HooksIndex"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { listOptimizer } from "@/utils/listOptimizer"

/**
 * Computed once from the row height, so the rows a caller renders need to have that height.
 */
const layout = listOptimizer(FOLLOW_ITEM_HEIGHT)

type Props<Item> = Omit<FlatListProps<Item>, "keyExtractor" | "ListEmptyComponent"> & {
  headerTx: TxKeyPath
  emptyState: NoDataViewProps
}

/**
 * `list` is spread last and can override what is set here. A caller's `contentContainerStyle`
 * replaces the whole object, including the room for the tab bar and the `flexGrow` that lets the
 * empty view fill the screen.
 */
const FollowingScreenBase = <Item extends { key: string }>({
  headerTx,
  emptyState,
  ...list
}: Props<Item>) => {
  const { tabBarCompensation } = useTabBarContext()
  return (
    <Screen>
      <DetailHeader headerTx={headerTx} />
      <FlatList
        keyExtractor={({ key }) => key}
        {...layout}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: tabBarCompensation }}
        ListEmptyComponent={<NoDataView {...emptyState} />}
        {...list}
      />
    </Screen>
  )
}

/** Lists what the student follows, in rows of `FollowingItem`. */
export const FollowingScreen = observer(FollowingScreenBase) as typeof FollowingScreenBase
