/*
 * Lays out one row: an optional button to go back, the search field passed as children, and
 * whatever `SearchHeaderEnd` chooses for the right end.
 */
import type { PropsWithChildren } from "react"
import { Box, type BoxProps } from "@/components/box/Box"
import {
  HEADER_TOP_PADDING,
  IOS_MODAL_DETAIL_HEADER_HEIGHT,
  SEARCH_HEADER_HEIGHT_WITH_PADDING,
  SEARCH_INPUT_HEIGHT,
  SEPARATOR_WIDTH,
} from "@/theme/ThemeIndex"
import { LeaveButton } from "./LeaveButton"
import { modalsAreCards } from "./modalsAreCards"
import { SearchHeaderEnd } from "./SearchHeaderEnd"

export type SearchHeaderProps = PropsWithChildren<
  Omit<BoxProps, "children"> & {
    /**
     * Asks for a way to leave, on the left of a pushed screen and on the right of a modal one.
     */
    withBack?: boolean
    modal?: boolean
    /**
     * When given, Cancel takes the right end, even from a modal's leave button.
     */
    onCancel?: () => void
    removeBorder?: boolean
  }
>

const screenDimensions = { height: SEARCH_HEADER_HEIGHT_WITH_PADDING, paddingTop: HEADER_TOP_PADDING }
/**
 * Half of the height that the field leaves over goes above it, which centres it in the card's
 * header.
 */
const cardDimensions = {
  height: IOS_MODAL_DETAIL_HEADER_HEIGHT,
  paddingTop: (IOS_MODAL_DETAIL_HEADER_HEIGHT - SEARCH_INPUT_HEIGHT) / 2,
}

/** A header around a search field. */
export const SearchHeader = ({
  withBack = false,
  modal = false,
  onCancel,
  removeBorder = false,
  style,
  children,
  ...rest
}: SearchHeaderProps) => (
  <Box
    zIndex="sunflower"
    backgroundColor="background"
    borderBottomWidth={removeBorder ? 0 : SEPARATOR_WIDTH}
    borderBottomColor="separator"
    {...rest}
    style={[modal && modalsAreCards ? cardDimensions : screenDimensions, style]}
  >
    <Box flexDirection="row" alignItems="center" paddingHorizontal="screenPadding" gap="relatedContentMargin">
      {withBack && !modal && <LeaveButton />}
      {children}
      <SearchHeaderEnd {...{ withBack, modal, onCancel }} />
    </Box>
  </Box>
)
