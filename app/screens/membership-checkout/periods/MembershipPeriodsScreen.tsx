/*
 * Shows the periods from useAvailablePeriods as cards, above a summary with the button that leads
 * on. The cart is shared with that hook and with the summary, so a pick needs no state here. Both
 * ways on end in goOn: the summary's button calls it directly, a press on a lifetime card clears
 * the other entries first. Without periods, a placeholder stands in for the list and can fetch the
 * details again.
 */
import { useIsFocused, useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import {
  Box,
  DetailHeader,
  List,
  MembershipPeriodCard,
  NoDataView,
  Screen,
} from "@/components/ComponentsIndex"
import { useMembershipCart } from "@/hooks/HooksIndex"
import { useMembershipType } from "@/hooks/data/DataHooksIndex"
import { isMembershipTypeWithRequiredMemberships } from "@/models/membership/membershipTypeGuards"
import { RequiredMembershipsSection } from "@/modules/ModulesIndex"
import { steadyView } from "@/utils/steadyView"
import { SummaryButtonStack } from "./SummaryButtonStack"
import { useAvailablePeriods } from "./useAvailablePeriods"

/** The first step of buying a membership: for which periods. */
export const MembershipPeriodsScreen = observer(() => {
  const { membershipCart } = useMembershipCart()
  const { membershipType } = membershipCart
  const { requiresAdditionalMemberships, getDetailsStatus } = membershipType
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const periods = useAvailablePeriods()
  useMembershipType(membershipType.key, { refreshOnFocusInterval: 0 })

  const goOn = () => {
    // Whoever comes from the form has answered already.
    const hasToAnswer = membershipType.hasQuestions && !membershipCart.hasSubmittedApplicationForm
    // A type with questions and no submitted form leads to the form. One without questions, or
    // with its form submitted, leads straight to the checkout.
    navigation.navigate(hasToAnswer ? "membershipApplicationForm" : "checkoutScreen")
  }
  const buyLifetime = () => {
    // Has to come before goOn, so that the next screen finds the lifetime period alone: with
    // Spring picked and Life pressed, Life is what is left.
    membershipCart.removeNonLifetimeEntries()
    goOn()
  }

  // The list gets requiresAdditionalMemberships as extraData because renderItem reads it for the
  // cards' disabled state, while the items themselves don't change with it.
  return (
    <Screen>
      <DetailHeader headerTx="membership-checkout.header-text" removeBorder />
      {periods.length > 0 ? (
        // A press during the way to the next screen would change what is bought there.
        <Box flex={1} {...steadyView} pointerEvents={isFocused ? "auto" : "none"}>
          <List
            data={periods}
            renderItem={({ item, index }) => (
              <MembershipPeriodCard
                membershipEntryCategory={item}
                separator={index > 0}
                disabled={requiresAdditionalMemberships}
                onLifetimePress={buyLifetime}
              />
            )}
            extraData={requiresAdditionalMemberships}
            removeSeparator
            ListHeaderComponent={
              isMembershipTypeWithRequiredMemberships(membershipType) ? (
                <RequiredMembershipsSection membershipType={membershipType} />
              ) : undefined
            }
          />
        </Box>
      ) : (
        <NoDataView
          icon="rectangle-stack"
          tx="memberships-explorer.memberships-tab.placeholder"
          // The membership is there already, whoever has loaded it.
          status={getDetailsStatus === "idle" ? "done" : getDetailsStatus}
          refresher={() => void membershipType.getDetails()}
        />
      )}
      <SummaryButtonStack onContinue={goOn} />
    </Screen>
  )
})
