/*
 * Shows how many subject areas the account's workspace counts; without an account or a workspace
 * it shows 0 instead of disappearing.
 */
import { observer } from "mobx-react-lite"
import { Badge } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

export const SubjectAreaCountBadge = observer(() => {
  const { account } = useStores().accountService
  return (
    <Badge
      variant="tertiary"
      labelTx="career.filter.filter-summary.education-count:label"
      labelTxOptions={{ count: account?.studentAppWorkspace?.subjectAreaCount ?? 0 }}
    />
  )
})
