/*
 * Draws a node as a pressable row with its name, a line of meta text if there is any, and a
 * chevron. What a press does is up to the caller.
 */
import { observer } from "mobx-react-lite"
import { Box, Icon, Pressable, Text } from "@/components/ComponentsIndex"
import type { PressableProps } from "@/components/pressable/Pressable"
import type { ZyrNode } from "@/models/ModelsIndex"
import { SEPARATOR_WIDTH } from "@/theme/ThemeIndex"

/**
 * A minimum only: a long name can make the row taller.
 */
export const ZYR_NODE_CARD_HEIGHT = 79

type ZyrNodeCardProps = Pick<PressableProps, "onPress"> & { zyrNode: ZyrNode }

/**
 * The fields are read inside the observer, so the card redraws when either changes.
 */
export const ZyrNodeCard = observer(({ zyrNode: { name, metaLabel }, onPress }: ZyrNodeCardProps) => (
  <Pressable
    flexDirection="row"
    alignItems="center"
    gap="relatedContentMarginLg"
    minHeight={ZYR_NODE_CARD_HEIGHT}
    paddingVertical="containerPaddingSm"
    paddingHorizontal="listItemPadding"
    borderBottomWidth={SEPARATOR_WIDTH}
    borderBottomColor="separator"
    onPress={onPress}
  >
    <Box flex={1}>
      <Text text={name} numberOfLines={2} variant="bodyMdTemp" />
      {metaLabel ? <Text text={metaLabel} numberOfLines={1} variant="bodySm" color="textSecondary" /> : null}
    </Box>
    <Icon name="chevron-right" />
  </Pressable>
))
// The arrow function has no name of its own for developer tools to show.
ZyrNodeCard.displayName = "ZyrNodeCard"
