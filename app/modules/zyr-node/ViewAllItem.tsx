/*
 * Draws a centred, pressable row whose text takes the number of rows left out; the press handler
 * comes from the caller with the other props.
 */
import { Pressable, Text } from "@/components/ComponentsIndex"
import type { PressableProps } from "@/components/pressable/Pressable"

export const VIEW_ALL_ITEM_HEIGHT = 53

/** A row that stands for those left out. */
export const ViewAllItem = ({ restCount, ...rest }: PressableProps & { restCount: number }) => (
  <Pressable alignItems="center" justifyContent="center" height={VIEW_ALL_ITEM_HEIGHT} {...rest}>
    <Text tx="zyr-node-detail.view-all" txOptions={{ restCount }} variant="bodySm" color="textSecondary" />
  </Pressable>
)
