/*
 * Maps each entry of the search result to a key for its kind of view, with the guards asked in a
 * fixed order.
 */
import {
  isActivity,
  isCompany,
  isDepartment,
  isMembershipType,
  isOffer,
  isSearchResultFooterItem,
  isSearchResultHeaderItem,
  type SearchResultItem,
} from "@/models/ModelsIndex"

/** Rows of one type take over each other's views. */
export const getSearchItemType = (item: SearchResultItem) => {
  // A plain string is its own type.
  if (typeof item === "string") return item
  if (isSearchResultHeaderItem(item)) return "section-header"
  if (isSearchResultFooterItem(item)) return "section-footer"
  if (isActivity(item)) return "activity"
  if (isCompany(item)) return "company"
  if (isDepartment(item)) return "department"
  if (isMembershipType(item)) return "membership"
  // 0 stands for whatever no guard knew.
  return isOffer(item) ? "offer" : 0
}
