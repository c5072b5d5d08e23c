import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger, type RecordParams } from "@/utils/logger/LoggerIndex"
import { useEvent } from "@/utils/useEvent"

/** Records what happens in the career intro, with how far the student has got. */
export const useIntroRecord = () => {
  const { accountService, uiStore } = useStores()

  return useEvent(({ metadata, ...record }: RecordParams) => {
    void logger.record({
      ...record,
      target: "cr_intr",
      metadata: {
        career_onboarding_status: uiStore.careerOnboardingStatus,
        has_onboarded_career: accountService.account?.hasSubjectAreas ?? false,
        ...metadata,
      },
    })
  })
}
