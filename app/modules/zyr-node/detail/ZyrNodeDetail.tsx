/*
 * Lists what lies directly below a node: its children, cut to the first few until the user asks
 * for all, then its departments. Focusing the screen starts the load, and the node's status
 * decides whether one more row tells how the load stands. All of this becomes one array, in which
 * strings mark the special rows and `drawItem` picks the view for each item. A press on a child
 * pushes a further `zyrNode` screen.
 */
import { useCallback, useRef, useState } from "react"
import { observer } from "mobx-react-lite"
import { useFocusEffect, useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { Box, DepartmentCard, DetailHeader, List, LoadFailure, Separator } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { type Department, isDepartment, type ZyrNode } from "@/models/ModelsIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ViewAllItem } from "../ViewAllItem"
import { cutChildren, FIRST_CHILD_COUNT, VIEW_ALL } from "./cutChildren"
import { ZyrNodeCard } from "./ZyrNodeCard"
import { ZyrNodeDetailHeader } from "./ZyrNodeDetailHeader"

/** Tells below what the tree holds already that the rest failed to load. */
const FAILURE = "FAILURE"

type Item = ZyrNode | typeof VIEW_ALL | Department | typeof FAILURE

export type ZyrNodeDetailProps = Omit<BoxProps, "children"> & {
  zyrNode: ZyrNode
  /**
   * Called after the child's screen was pushed.
   */
  onZyrNodePress?: (zyrNode: ZyrNode) => void
  /**
   * Without effect in full screen, where the header that holds the breadcrumbs isn't drawn.
   */
  hideBreadcrumbs?: boolean
  /**
   * Handed on to the child's screen, so the way down keeps one look.
   */
  isFullScreen?: boolean
}

/** What lies below a node of the organisation tree: further nodes, and its departments. */
export const ZyrNodeDetail = observer(
  ({ zyrNode, onZyrNodePress, hideBreadcrumbs, isFullScreen = false, ...rest }: ZyrNodeDetailProps) => {
    const { childrenByName, departmentsByName, getChildrenAndDepartmentsStatus: status } = zyrNode
    const push = usePush()
    const list = useRef<FlashListRef<Item>>(null)
    const [showsAll, setShowsAll] = useState(false)
    useScrollToTop(list)

    // It loads once. A load that failed is tried again at the next visit.
    const load = useCallback(() => void zyrNode.getChildrenAndDepartments(), [zyrNode])
    // The effect runs again when its callback changes, hence the `useCallback` above. Without it,
    // each render in focus would start a load.
    useFocusEffect(load)

    const children = cutChildren(childrenByName, showsAll)
    const items: Item[] = [...children, ...departmentsByName]
    // Any status but "done" adds the row, so it is there during a load too.
    if (status !== "done") items.push(FAILURE)

    // The string markers are ruled out first, as the checks after them expect a model. With ten
    // children, the row for the rest says 10 - 3 = 7.
    const drawItem = ({ item }: { item: Item }) => {
      if (item === FAILURE) return <LoadFailure status={status} retry={load} />
      if (item === VIEW_ALL) {
        return (
          <ViewAllItem
            restCount={childrenByName.length - FIRST_CHILD_COUNT}
            onPress={() => {
              setShowsAll(true)
              logger.recordUserAction(
                "press_org_node_detail_view_all_children",
                zyrNode.key,
                zyrNode.loggermeta,
              )
            }}
          />
        )
      }
      if (isDepartment(item)) {
        return (
          <>
            <DepartmentCard
              department={item}
              paddingHorizontal="listItemPadding"
              onPress={() =>
                logger.recordUserAction("press_org_node_detail_department", item.key, item.loggerMeta)
              }
            />
            {item !== departmentsByName.at(-1) && <Separator />}
          </>
        )
      }
      return (
        <ZyrNodeCard
          zyrNode={item}
          onPress={() => {
            // A falsy answer from `push` ends the press here, so neither the caller nor the log
            // hears of it.
            if (!push("zyrNode", { zyrNodeKey: item.key, isFullScreen })) return
            onZyrNodePress?.(item)
            logger.recordUserAction("press_org_node_detail_child", item.key, item.loggermeta)
          }}
        />
      )
    }

    return (
      <Box flex={1} {...rest}>
        {isFullScreen && <DetailHeader headerText={zyrNode.name} headerTextStyle={{ fontSize: 23 }} />}
        <List
          ref={list}
          data={items}
          renderItem={drawItem}
          getItemType={(item) => {
            // The list reuses a row only for items of the same type, so each marker is a type of
            // its own.
            if (typeof item === "string") return item
            return isDepartment(item) ? "department" : "node"
          }}
          removeSeparator
          extendsToBottomEdge
          ListHeaderComponent={
            isFullScreen ? undefined : (
              <ZyrNodeDetailHeader zyrNode={zyrNode} hideBreadcrumbs={hideBreadcrumbs} />
            )
          }
        />
      </Box>
    )
  },
)
