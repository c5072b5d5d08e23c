/*
 * Draws a link with a node's name and, once pressed, a sheet that lists this node and those above
 * it, nearest first. Whether the sheet is open is local state: the link sets it and the sheet's
 * `onClose` clears it. The sheet is mounted only while open, in the modal host that the caller
 * names.
 */
import { useState } from "react"
import { observer } from "mobx-react-lite"
import { Box, Modal, PressableText, Sheet, Text } from "@/components/ComponentsIndex"
import type { PressableTextProps } from "@/components/button/PressableText"
import { useTabBarContext } from "@/hooks/HooksIndex"
import type { ZyrNode } from "@/models/ModelsIndex"
import { spacing } from "@/theme/ThemeIndex"
import { ZyrNodeListItem } from "./ZyrNodeListItem"

type ZyrNodeInfoProps = Omit<PressableTextProps, "tx" | "text" | "onPress"> & {
  zyrNode: ZyrNode
  /** Where the sheet shows. */
  portalHost: string
  /**
   * Both heading and accessible name. Without it there is no heading, and the node's name labels
   * the sheet.
   */
  sheetTitle?: string
}

/** The node that something belongs to. A press opens the way up from there. */
export const ZyrNodeInfo = observer(({ zyrNode, portalHost, sheetTitle, ...rest }: ZyrNodeInfoProps) => {
  const [isOpen, setIsOpen] = useState(false)
  const { tabBarCompensation } = useTabBarContext()
  // Leaves out the first entry of `branch` and turns the rest round: a branch of [a, b, c] gives
  // the node, c, b. `slice` makes a copy, so `reverse` doesn't touch the model's array.
  const nodes = [zyrNode, ...zyrNode.branch.slice(1).reverse()]

  return (
    <>
      <PressableText
        tx="zyr-node-detail.parent-node-name:link-text"
        txOptions={{ zyrNodeName: zyrNode.name }}
        onPress={() => setIsOpen(true)}
        {...rest}
      />
      {isOpen && (
        <Modal hostName={portalHost}>
          <Sheet aria-label={sheetTitle ?? zyrNode.name} onClose={() => setIsOpen(false)}>
            <Box
              paddingHorizontal="screenPadding"
              style={{ paddingBottom: tabBarCompensation + spacing.containerPaddingMd }}
            >
              {sheetTitle && (
                <Text
                  role="heading"
                  variant="bodyMdBold"
                  text={sheetTitle}
                  marginBottom="relatedContentMarginLg"
                />
              )}
              {nodes.map((node, index) => (
                <ZyrNodeListItem key={node.key} zyrNode={node} isLast={index === nodes.length - 1} />
              ))}
            </Box>
          </Sheet>
        </Modal>
      )}
    </>
  )
})
