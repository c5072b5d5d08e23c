/*
 * Lays out a pressable row as two columns: the content, which takes the free width, and the
 * actions. The content is hidden from screen readers and lets touches through to the card, so the
 * card's own label has to say what the content shows.
 */
import type { ReactNode } from "react"
import { Box } from "@/components/box/Box"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { SEPARATOR_WIDTH } from "@/theme/ThemeIndex"

type ListCardProps = CardPressableProps & {
  hasSeparator: boolean
  /** The buttons beside the content, from top to bottom. */
  actions: ReactNode
}

/** The layout of jobs and offers in a vertical list. */
export const ListCard = ({ hasSeparator, actions, children, ...rest }: ListCardProps) => {
  // Shared by both columns, so that their top borders meet in one line. Without a separator only
  // the border goes, and the padding stays.
  const column = {
    paddingTop: "containerPaddingMd",
    borderTopWidth: hasSeparator ? SEPARATOR_WIDTH : 0,
    borderColor: "separator",
  } as const

  return (
    <CardPressable
      flexDirection="row"
      paddingHorizontal="screenPadding"
      paddingBottom="containerPaddingMd"
      {...rest}
    >
      <Box
        flex={1}
        gap="relatedContentMargin"
        paddingRight="relatedContentMargin"
        aria-hidden
        pointerEvents="none"
        {...column}
      >
        {children}
      </Box>
      <Box alignItems="center" justifyContent="space-between" pointerEvents="box-none" {...column}>
        {actions}
      </Box>
    </CardPressable>
  )
}
