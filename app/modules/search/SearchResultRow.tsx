/*
 * Draws one entry of the search result by asking type guards in turn which kind it is and
 * returning the matching card, section header or footer. Taps on companies and offers both
 * navigate and record an opening under the record context that the surrounding provider sets,
 * while a membership tap only navigates. The footer passes that same context to its own viewAll.
 */
import { observer } from "mobx-react-lite"
import {
  ActivityCard,
  CompanyCard,
  DepartmentCard,
  MembershipCard,
  OfferCard,
} from "@/components/ComponentsIndex"
import {
  isActivity,
  isCompanyWithProfile,
  isDepartment,
  isMembershipType,
  isOffer,
  isSearchResultFooterItem,
  isSearchResultHeaderItem,
  type SearchResultItem,
} from "@/models/ModelsIndex"
import { ViewAllItem } from "@/modules/zyr-node/ViewAllItem"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { SearchSectionHeader } from "./SearchSectionHeader"

export const SearchResultRow = observer(({ item }: { item: SearchResultItem }) => {
  const push = usePush()
  const context = useRecordContext()

  if (isSearchResultHeaderItem(item)) return <SearchSectionHeader header={item} />
  if (isSearchResultFooterItem(item)) {
    return <ViewAllItem restCount={item.showMoreCount} onPress={() => item.viewAll(context)} />
  }
  if (isActivity(item)) {
    return <ActivityCard activity={item} useShortTimeRangeLabel marginHorizontal="listItemPadding" />
  }
  // Asks for a company with a profile, since the route below needs the profile's key as well as
  // the company's.
  if (isCompanyWithProfile(item)) {
    const open = () => {
      push("companyProfile", { companyKey: item.key, companyProfileKey: item.profile.key })
      // Not awaited, so that recording can't hold up the navigation.
      void item.record({ element: "crd", action: "opn", context })
    }
    return <CompanyCard company={item} removeSeparator onPress={open} />
  }
  if (isDepartment(item)) return <DepartmentCard department={item} marginHorizontal="listItemPadding" />
  if (isMembershipType(item)) {
    return (
      <MembershipCard
        membershipType={item}
        marginHorizontal="listItemPadding"
        onPress={() => push("membershipDetail", { membershipTypeKey: item.key })}
      />
    )
  }
  if (isOffer(item)) {
    const open = () => {
      push("offerDetail", { offerKey: item.key })
      void item.record({ element: "crd", action: "opn", context })
    }
    return <OfferCard offer={item} marginHorizontal="listItemPadding" onPress={open} />
  }
  // An item that no guard accepts leaves an empty row instead of failing.
  return null
})
