import { observable } from "mobx"
import { CompanyAdStoreModel } from "@/models/company-ad/CompanyAdStoreModel"
import { OfferStoreModel } from "@/models/ModelsIndex"
import type { RootStore } from "@/models/root-store/RootStoreIndex"
import { sampleCompanyStore } from "./samples/companies"
import { sampleImages } from "./samples/images"

/** As much of a root store as the components read. */
export const sampleStore = observable({
  circuitBreakerActive: false,
  uiStore: { showCalendarTabTooltip: true },
  authService: { userId: "sample-student" },
  accountService: {
    account: {
      uid: "sample-student",
      profilePicture: sampleImages[1] ?? null,
      avatarFallback: { text: "Ada", watermark: 1 },
      // Writes through sampleStore and not through this, so it also works when passed on as a bare
      // callback. The name is looked up on the call, after the constant has been set.
      deleteAvatar: () => {
        Object.assign(sampleStore.accountService.account!, { profilePicture: null })
      },
      basicActorDto: { type: "user", key: "sample-student" },
      enableAutoConfirmConnectCompany: false,
      hasCareerEnabled: true,
      // Despite its name it only switches the tooltip off, so a second call changes nothing.
      toggleTooltip: () => {
        sampleStore.uiStore.showCalendarTabTooltip = false
      },
    },
  },
  notificationStore: { unglancedNotificationCount: 3 },
  companyAdStore: CompanyAdStoreModel.create({}),
  companyStore: sampleCompanyStore,
  offerStore: OfferStoreModel.create({}),
  jobStore: { unglancedJobCount: 12, setViewableHomeFeedJobs: () => {} },
}) as unknown as RootStore & { circuitBreakerActive: boolean; uiStore: { showCalendarTabTooltip: boolean } }
