/*
 * Lays out the heading of a result section in one row: the label, a divider hidden from screen
 * readers, and the translated count, which is the part that shrinks when room is short.
 */
import { Box, Text } from "@/components/ComponentsIndex"
import type { SearchResultHeaderItem } from "@/models/ModelsIndex"

/**
 * Used as a minimum, so larger text can still stretch the row.
 */
export const SEARCH_SECTION_HEADER_HEIGHT = 40

/** Heads what was found of one kind, with how much it is. */
export const SearchSectionHeader = ({ header: { label, hitCount } }: { header: SearchResultHeaderItem }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    minHeight={SEARCH_SECTION_HEADER_HEIGHT}
    paddingHorizontal="screenPadding"
    backgroundColor="appSearchSectionHeaderBackground"
  >
    <Text role="heading" text={label} variant="bodySmBold" numberOfLines={1} />
    <Text aria-hidden text=" | " variant="bodySm" />
    <Text
      tx="app-search.result-count"
      txOptions={{ count: hitCount }}
      variant="bodySm"
      numberOfLines={1}
      flexShrink={1}
    />
  </Box>
)
