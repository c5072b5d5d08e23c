/*
 * Closes a checkout that ended in an application: it shows the membership's card, a title, a
 * message and one button that leads to the membership. What it shows comes from the membership
 * cart, read inside an observer, so a change of the cart redraws it.
 */
import { ScrollView, StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { ButtonStack, DetailHeader, MembershipCard, Screen, Text } from "@/components/ComponentsIndex"
import { useAndroidBack, useMembershipCart } from "@/hooks/HooksIndex"
import { translate } from "@/i18n/I18nIndex"
import { spacing } from "@/theme/ThemeIndex"
import { useCloseCheckout } from "./useCloseCheckout"
import { useViewMembership } from "./useViewMembership"

/** Ends the checkout of whoever has applied. */
export const MembershipUnderReviewScreen = observer(() => {
  const { membershipType, calculatedSum, hasItems } = useMembershipCart().membershipCart
  // One callback serves both the header's chevron and the Android back button below, so leaving
  // does the same thing whichever of them is used.
  const close = useCloseCheckout()
  const viewMembership = useViewMembership()
  useAndroidBack(close)

  const body = translate("membership-checkout.under-review-screen.message.body")
  // The payment sentence joins the message just when there is a sum to pay. Its leading space
  // keeps the two sentences apart, as they are glued together without a separator: a sum of 50
  // gives the body, a space and the payment sentence, while 0 gives the body alone.
  const paymentInfo =
    calculatedSum > 0 ? ` ${translate("membership-checkout.under-review-screen.message.payment-info")}` : ""

  return (
    <Screen>
      <DetailHeader
        headerTx="membership-checkout.under-review-screen.header-text"
        leftItem={{ icon: "chevron-left", onPress: close }}
        removeBorder
      />
      <ScrollView contentContainerStyle={styles.content}>
        <MembershipCard membershipType={membershipType} variant="application" />
        <Text
          role="heading"
          tx="membership-checkout.under-review-screen.message.title"
          variant="bodyLgBold"
          fontSize={25}
          lineHeight={32}
          textAlign="center"
          marginTop="contentMarginMd"
        />
        <Text text={body + paymentInfo} textAlign="center" />
      </ScrollView>
      <ButtonStack
        primaryCta={{
          tx: "membership-checkout.under-review-screen.view-membership:button-text",
          disabled: !hasItems,
          onPress: viewMembership,
        }}
      />
    </Screen>
  )
})

const styles = StyleSheet.create({
  content: {
    alignItems: "center",
    gap: spacing.contentMarginSm,
    paddingHorizontal: spacing.screenPadding,
    paddingVertical: spacing.scrollPaddingVertical,
  },
})
