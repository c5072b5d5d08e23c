/*
 * Draws the top of a node's detail list: the breadcrumbs, unless hidden, and a bordered box with a
 * round icon badge and the node's name as heading. The name takes the width that the badge leaves,
 * and is cut after two lines.
 */
import { observer } from "mobx-react-lite"
import { Box, Icon, Text, ZyrNodeBreadcrumbs } from "@/components/ComponentsIndex"
import type { ZyrNode } from "@/models/ModelsIndex"
import { getZyrNodeIcon } from "../getZyrNodeIcon"

/**
 * Width and height of the badge. Half of it, 20, is the radius that makes the square a circle.
 */
const BADGE_SIZE = 40

type ZyrNodeDetailHeaderProps = { zyrNode: ZyrNode; hideBreadcrumbs?: boolean }

export const ZyrNodeDetailHeader = observer(({ zyrNode, hideBreadcrumbs }: ZyrNodeDetailHeaderProps) => (
  <Box>
    {!hideBreadcrumbs && <ZyrNodeBreadcrumbs zyrNode={zyrNode} />}
    <Box
      flexDirection="row"
      alignItems="center"
      gap="relatedContentMarginLg"
      marginHorizontal="screenPadding"
      marginBottom="relatedContentMargin"
      padding="containerPaddingSm"
      borderWidth={1}
      borderColor="zyrNodeDetailHeaderBorder"
      borderRadius="s"
    >
      <Box
        width={BADGE_SIZE}
        height={BADGE_SIZE}
        alignItems="center"
        justifyContent="center"
        backgroundColor="feedModuleBackground"
        style={{ borderRadius: BADGE_SIZE / 2 }}
      >
        <Icon name={getZyrNodeIcon(zyrNode)} />
      </Box>
      <Text role="heading" text={zyrNode.name} variant="bodyMdBold" flex={1} numberOfLines={2} />
    </Box>
  </Box>
))
ZyrNodeDetailHeader.displayName = "ZyrNodeDetailHeader"
