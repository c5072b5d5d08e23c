/*
 * Lays out a bar of fixed height with its content towards the bottom: a back button, the children
 * in the space left over, and optional actions. The box-none pointer events let touches on empty
 * places reach what lies behind, while the buttons still take theirs.
 */
import type { PropsWithChildren } from "react"
import { Box, type BoxProps } from "@/components/box/Box"
import { ACTION_BUTTON_DIAMETER } from "@/components/button/ActionButton"
import { BackButton } from "@/components/button/BackButton"
import { drawSlot, type Slot } from "@/components/slot/drawSlot"
import { COVER_IMG_HEADER_HEIGHT, styles } from "./coverImageLayout"

/**
 * With an ActionsComponent the row keeps one action button's diameter free on the right, so that
 * the children don't run beneath it.
 */
export type HeaderBarProps = PropsWithChildren<
  Omit<BoxProps, "children"> & {
    /** Drawn over the bar's right end. */
    ActionsComponent?: Slot
    /** The screen has come from below. */
    modal?: boolean
  }
>

/** A compact bar with a back button, a title area and actions. */
export const HeaderBar = ({ ActionsComponent, modal, style, children, ...rest }: HeaderBarProps) => (
  <Box
    width="100%"
    height={COVER_IMG_HEADER_HEIGHT}
    justifyContent="flex-end"
    paddingBottom="containerPaddingMd"
    pointerEvents="box-none"
    {...rest}
    style={[styles.bar, style]}
  >
    <Box
      flexDirection="row"
      alignItems="center"
      pointerEvents="box-none"
      style={ActionsComponent && { paddingRight: ACTION_BUTTON_DIAMETER }}
    >
      <BackButton modal={modal} />
      <Box flex={1} marginHorizontal="relatedContentMargin" pointerEvents="box-none">
        {children}
      </Box>
      {drawSlot(ActionsComponent)}
    </Box>
  </Box>
)
