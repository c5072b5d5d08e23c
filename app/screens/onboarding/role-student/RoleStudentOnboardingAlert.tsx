/*
 * Shows the onboarding store's status, with one general message for errors. As an observer it
 * follows the status by itself.
 */
import { observer } from "mobx-react-lite"
import { Alert } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

export const RoleStudentOnboardingAlert = observer(() => (
  <Alert
    status={useStores().onboardingStore.status}
    txOnError="error.generic"
    marginHorizontal="screenPadding"
    marginBottom="contentMarginMd"
  />
))
