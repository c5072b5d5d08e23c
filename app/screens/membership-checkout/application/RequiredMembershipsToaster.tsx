/*
 * Tells the student that other memberships are required first. It has no trigger of its own:
 * useOpenCheckout sets the flag in the UI store when an invitation cannot be accepted yet.
 */
import { observer } from "mobx-react-lite"
import { Toaster } from "@/components/ComponentsIndex"
import type { MembershipTypeWithRequiredMemberships } from "@/models/membership/membershipTypeGuards"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { Time } from "@/utils/Time"

type RequiredMembershipsToasterProps = { membershipType: MembershipTypeWithRequiredMemberships }

export const RequiredMembershipsToaster = observer(({ membershipType }: RequiredMembershipsToasterProps) => {
  const { uiStore } = useStores()
  // Dismissing sets the flag back to false, which unmounts the toaster and lets the next refused
  // attempt show it afresh.
  if (!uiStore.showRequiredMembershipsToaster) return null

  const { combinationType } = membershipType.details._requiredMembershipTypes
  return (
    <Toaster
      variant="alert"
      tx={`membership-application.detail-screen.required-memberships-toaster.requires-${combinationType}`}
      timeout={5 * Time.SECOND}
      onDismiss={() => uiStore.setProp("showRequiredMembershipsToaster", false)}
    />
  )
})
