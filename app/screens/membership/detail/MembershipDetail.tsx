/*
 * Draws the membership type held in the screen's context, with its card first and the other
 * sections once the type guard finds it full. Until then the status from the parent drives a
 * placeholder, which offers a retry after an error. Pulling down takes another path: it calls
 * getDetails on the model, and that call's own status feeds the refresh control. The footer stands
 * outside the scroll view, so it stays put while the content moves.
 */
import { ScrollView } from "react-native"
import { observer } from "mobx-react-lite"
import {
  Body,
  Box,
  HeaderBar,
  MembershipCard,
  NoDataView,
  useRefreshControl,
} from "@/components/ComponentsIndex"
import { useTabBarContext } from "@/hooks/HooksIndex"
import type { OperationStatus } from "@/models/helpers/status"
import {
  isFullMembershipType,
  isFullMembershipTypeWithUserPeriods,
  isMembershipTypeWithRequiredMemberships,
} from "@/models/membership/membershipTypeGuards"
import { DetailsSection, MembershipDepartment, RequiredMembershipsSection } from "@/modules/ModulesIndex"
import { spacing } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { MembershipDetailFooter } from "./MembershipDetailFooter"
import { MembershipDetailScreenActions } from "./MembershipDetailScreenActions"
import { useScreenMembership } from "./ScreenMembershipContext"
import { UserPeriodsSection } from "./UserPeriodsSection"

type MembershipDetailProps = {
  /** How the loading of all that no list tells stands. */
  status: OperationStatus
  /**
   * Reaches the placeholder when status is "error"; in other states no refresher is passed.
   */
  retry: () => void
}

/** What a student sees of a membership type. */
export const MembershipDetail = observer(({ status, retry }: MembershipDetailProps) => {
  const membershipType = useScreenMembership()
  const { key, loggerMeta, getDetails, getDetailsStatus, showMembershipDetailFooter } = membershipType
  const { tabBarCompensation } = useTabBarContext()
  // The promise is dropped, so the user action is recorded at once, whether or not the load
  // succeeds later.
  const refreshControl = useRefreshControl(() => {
    void getDetails()
    logger.recordUserAction("pull_to_refresh_membership", key, loggerMeta)
  }, getDetailsStatus)

  // Narrows the type once for all sections below, which read department and details through this
  // constant. While it is undefined the card stands alone, or with the placeholder if status is
  // not "done".
  const full = isFullMembershipType(membershipType) ? membershipType : undefined
  const contactDetails = full?.department.details?.contactDetails
  // The space for the tab bar is added here when no footer is shown: with a compensation of 50,
  // the content ends 50 higher without the footer than with it.
  const paddingBottom = spacing.scrollPaddingVertical + (showMembershipDetailFooter ? 0 : tabBarCompensation)

  return (
    <>
      <HeaderBar ActionsComponent={MembershipDetailScreenActions} />
      <ScrollView refreshControl={refreshControl} contentContainerStyle={{ paddingBottom }}>
        <Box gap="contentMarginMd">
          <MembershipCard membershipType={membershipType} marginHorizontal="screenPadding" />
          {!full && status !== "done" && (
            <NoDataView status={status} refresher={status === "error" ? retry : undefined} />
          )}
          {full && (
            <>
              <Body text={full.details.description} marginHorizontal="screenPadding" />
              <MembershipDepartment department={full.department} marginHorizontal="screenPadding" />
              {contactDetails?.hasContactDetails && (
                <DetailsSection
                  hideTitle
                  contactDetails={contactDetails}
                  recordData={full.department.recordData}
                  marginHorizontal="screenPadding"
                />
              )}
              {isFullMembershipTypeWithUserPeriods(full) && <UserPeriodsSection />}
              {isMembershipTypeWithRequiredMemberships(full) && (
                <RequiredMembershipsSection membershipType={full} showAlert />
              )}
            </>
          )}
        </Box>
      </ScrollView>
      {showMembershipDetailFooter && <MembershipDetailFooter />}
    </>
  )
})
