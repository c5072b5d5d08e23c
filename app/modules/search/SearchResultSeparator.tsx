/*
 * Chooses what lies between two neighbouring entries of the search result: a gap beside
 * memberships, nothing at the edge of a section, and a line elsewhere.
 */
import { Box, Separator } from "@/components/ComponentsIndex"
import {
  isMembershipType,
  isSearchResultFooterItem,
  isSearchResultHeaderItem,
  type SearchResultItem,
} from "@/models/ModelsIndex"
import { MEMBERSHIP_CARD_PADDING_VALUE } from "@/modules/membership/membershipListLayout"

type SearchResultSeparatorProps = { leadingItem: SearchResultItem; trailingItem: SearchResultItem }

export const SearchResultSeparator = ({ leadingItem, trailingItem }: SearchResultSeparatorProps) => {
  if (isMembershipType(leadingItem) || isMembershipType(trailingItem)) {
    return <Box height={MEMBERSHIP_CARD_PADDING_VALUE} />
  }
  // A trailing footer is not among these cases, so the last hit and the footer below it do get a
  // line.
  const standsAtSectionEdge =
    typeof leadingItem === "string" ||
    isSearchResultHeaderItem(leadingItem) ||
    isSearchResultFooterItem(leadingItem) ||
    isSearchResultHeaderItem(trailingItem)
  return standsAtSectionEdge ? null : <Separator marginHorizontal="screenPadding" length="auto" />
}
