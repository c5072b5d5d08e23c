/*
 * Chooses the single button below a membership type and the screen it pushes. An existing
 * application comes first and leads back into its checkout; otherwise the student is invited to
 * join, or to renew if there are member details.
 */
import { observer } from "mobx-react-lite"
import { ButtonStack } from "@/components/ComponentsIndex"
import type { ButtonStackProps } from "@/components/button/ButtonStack"
import { usePush } from "@/utils/navigation/usePush"
import { useScreenMembership } from "./ScreenMembershipContext"

/** Leads on to the student's application, or to what makes a member of them. */
export const MembershipDetailFooter = observer((props: ButtonStackProps) => {
  const push = usePush()
  const { key, application, memberDetails, source } = useScreenMembership()
  const membershipTypeKey = key

  // The source decides where joining happens: one value opens the checkout at its periods, any
  // other goes to addMembership with just the key.
  const join = () =>
    source === "kivo"
      ? push("membershipCheckoutStack", {
          membershipTypeKey,
          initialScreen: "membershipPeriods",
          shouldGoBackOnSuccess: true,
        })
      : push("addMembership", { membershipTypeKey })

  // The props come last, so a caller can replace the animation or the whole primaryCta.
  return (
    <ButtonStack
      animation="fade"
      primaryCta={
        application
          ? {
              variant: "secondary",
              tx: `membership-detail.view-${application.type}:button-text`,
              // Unlike join, this names no initialScreen, so the stack settles where to start.
              onPress: () =>
                push("membershipCheckoutStack", { membershipTypeKey, shouldGoBackOnSuccess: true }),
            }
          : {
              icon: "identification",
              tx: memberDetails
                ? "membership-detail.renew-membership:button-text"
                : "membership-detail.become-a-member:button-text",
              onPress: join,
            }
      }
      {...props}
    />
  )
})
