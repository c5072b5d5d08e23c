/*
 * Draws one row with a node's icon, its name and an arrow, followed by dots unless it is the last
 * row. A press pushes the full-screen `zyrNode` screen of that node.
 */
import { observer } from "mobx-react-lite"
import { Icon, PressableListItem, Text, TimelineEllipse } from "@/components/ComponentsIndex"
import type { ZyrNode } from "@/models/ModelsIndex"
import { usePush } from "@/utils/navigation/usePush"
import { getZyrNodeIcon } from "./getZyrNodeIcon"

/**
 * Shared by the icon and the box around the dots, so that both centre on the same width.
 */
const ICON_SIZE = 24

/**
 * `isLast` comes from the caller, as a row can't know its place in the list.
 */
type ZyrNodeListItemProps = { zyrNode: ZyrNode; isLast: boolean }

/** A node of the way up the tree, joined to the next one by dots. */
export const ZyrNodeListItem = observer(({ zyrNode, isLast }: ZyrNodeListItemProps) => {
  const push = usePush()
  return (
    <>
      <PressableListItem
        flexDirection="row"
        alignItems="center"
        gap="relatedContentMarginLg"
        onPress={() => push("zyrNode", { zyrNodeKey: zyrNode.key, isFullScreen: true })}
      >
        <Icon name={getZyrNodeIcon(zyrNode)} size={ICON_SIZE} />
        <Text flex={1} text={zyrNode.name} numberOfLines={2} />
        <Icon name="arrow-right-circle" />
      </PressableListItem>
      {!isLast && (
        <TimelineEllipse alignItems="center" width={ICON_SIZE} paddingTop="relatedContentMarginSm" />
      )}
    </>
  )
})
