import { observer } from "mobx-react-lite"
import { useWatch } from "react-hook-form"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { InfoBox } from "@/modules/ModulesIndex"
import type { SignupFields } from "../sign-up/useSignupForm"

/** Tells students who have gone back to correct their address that the first one still holds. */
export const OtherAddressNotice = observer(() => {
  const pendingAddress = useStores().accountService.account?.email
  const address = useWatch<SignupFields, "email">({ name: "email" }).trim()
  if (!address || !pendingAddress || address.toLowerCase() === pendingAddress.toLowerCase()) return null

  return (
    <InfoBox
      bodyTx="onboarding.verify-account.other-address:info-text"
      bodyTxOptions={{ email: pendingAddress }}
      marginBottom="contentMarginMd"
    />
  )
})
