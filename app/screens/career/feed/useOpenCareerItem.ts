import type { Company } from "@/models/company/CompanyModel"
import type { Job } from "@/models/job/JobModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useCareerOnboardingContext } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"

/** Opens a row's company or job for students with subject areas, and points others to the header that asks for them. */
export const useOpenCareerItem = (item: Company | Job, context: string) => {
  const { accountService } = useStores()
  const { setHighlightOnboardingHeader } = useCareerOnboardingContext()
  const push = usePush()

  return (open: (push: ReturnType<typeof usePush>) => void) => {
    const hasSubjectAreas = accountService.account?.hasSubjectAreas ?? false
    if (hasSubjectAreas) open(push)
    else setHighlightOnboardingHeader(true)
    void item.record({
      element: "crd",
      action: "opn",
      context,
      metadata: { has_onboarded_career: hasSubjectAreas },
    })
  }
}
