/*
 * Lays out the detail of an application: a header, a scrolling column of sections, a toaster over
 * it and a footer with the buttons. The membership type comes from the screen's context, and type
 * guards decide section by section what can be shown, so each section gets a type that is narrowed
 * to the data it reads. Pulling down loads the details again, and the observer then fills in the
 * sections whose guards have come to hold.
 */
import { useRef } from "react"
import { ScrollView, StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, DetailHeader, useRefreshControl } from "@/components/ComponentsIndex"
import {
  isFullMembershipTypeWithFullApplication,
  isFullMembershipTypeWithQuestions,
  isFullMembershipTypeWithRequestedPeriods,
  isMembershipTypeWithRequiredMemberships,
} from "@/models/membership/membershipTypeGuards"
import { RequiredMembershipsSection } from "@/modules/ModulesIndex"
import { spacing } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { AnswersSection } from "./AnswersSection"
import { ApplicationDetailFooter } from "./ApplicationDetailFooter"
import { ApplicationDetailMembershipCard } from "./ApplicationDetailMembershipCard"
import { ApplicationOverview } from "./ApplicationOverview"
import { HistorySection } from "./HistorySection"
import { RequestedPeriodsSection } from "./RequestedPeriodsSection"
import { RequiredMembershipsToaster } from "./RequiredMembershipsToaster"
import { useScreenMembership } from "./ScreenMembershipContext"

export const MembershipApplicationDetail = observer(() => {
  // This needs the provider above it. The context's default is an empty object, on which reading
  // the application's type for the header would throw.
  const membershipType = useScreenMembership()
  // Shared with the footer, which hands it to useOpenCheckout. When an invitation cannot be
  // accepted yet, that hook scrolls this view to its end.
  const scroller = useRef<ScrollView>(null)
  // The request is not awaited here: its progress reaches the refresh control through the model's
  // status instead. The user action is logged at once, whether or not the loading succeeds.
  const refresh = () => {
    void membershipType.getDetails()
    logger.recordUserAction(
      "pull_to_refresh_membership_application",
      membershipType.key,
      membershipType.loggerMeta,
    )
  }
  const refreshControl = useRefreshControl(refresh, membershipType.getDetailsStatus)

  // The toaster sits beside the scroll view in the same flexible box, so it does not scroll away
  // with the sections. The footer follows outside that box and so takes its own height below it.
  return (
    <>
      <DetailHeader
        headerTx={`membership-application.detail-screen.header-text.${membershipType.application.type}`}
        removeBorder
      />
      <Box flex={1}>
        <ScrollView ref={scroller} refreshControl={refreshControl} contentContainerStyle={styles.content}>
          <ApplicationDetailMembershipCard membershipType={membershipType} />
          {isFullMembershipTypeWithFullApplication(membershipType) && (
            <ApplicationOverview membershipType={membershipType} />
          )}
          {isMembershipTypeWithRequiredMemberships(membershipType) && (
            <RequiredMembershipsSection membershipType={membershipType} showAlert />
          )}
          <Box>
            {isFullMembershipTypeWithRequestedPeriods(membershipType) && (
              <RequestedPeriodsSection
                periods={membershipType.application.details.requestedMembershipPeriodList}
              />
            )}
            {isFullMembershipTypeWithQuestions(membershipType) && (
              <AnswersSection questions={membershipType.details.questions} />
            )}
            {isFullMembershipTypeWithFullApplication(membershipType) && (
              <HistorySection application={membershipType.application} />
            )}
          </Box>
        </ScrollView>
        {isMembershipTypeWithRequiredMemberships(membershipType) && (
          <RequiredMembershipsToaster membershipType={membershipType} />
        )}
      </Box>
      {isFullMembershipTypeWithFullApplication(membershipType) && (
        <ApplicationDetailFooter membershipType={membershipType} scrollRef={scroller} />
      )}
    </>
  )
})

const styles = StyleSheet.create({
  content: { gap: spacing.contentMarginMd, paddingVertical: spacing.containerPaddingMd },
})
