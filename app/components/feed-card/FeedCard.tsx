/*
 * Stacks a header, a one-line title and the caller's children in a pressable card. The title is
 * hidden from assistive technology and lets touches through to the card. Props from the caller
 * come after the default padding and can replace it.
 */
import type { ReactNode } from "react"
import { Box } from "@/components/box/Box"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"

type FeedCardProps = CardPressableProps & { header: ReactNode; title: string }

/** The layout of what was published lately, in the home feed. */
export const FeedCard = ({ header, title, children, ...rest }: FeedCardProps) => (
  <CardPressable
    paddingHorizontal="screenPadding"
    paddingVertical="listItemPadding"
    justifyContent="space-between"
    {...rest}
  >
    {header}
    <Box aria-hidden pointerEvents="none">
      <Text variant="bodyMd" lineHeight={20.8} text={title} numberOfLines={1} />
    </Box>
    {children}
  </CardPressable>
)
