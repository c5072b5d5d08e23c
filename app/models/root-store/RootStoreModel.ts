/*
 * Joins the app's stores and services in one mobx-state-tree model and adds what concerns several
 * of them at once: whether the app is ready, the fetch of the category fixtures, and the reset at
 * sign-out. `getCategories` fills three catalogues and then sets `categoriesStatus` to "done",
 * which `showMainStack` waits for. `signOutReset` replaces most stores, carries the catalogues
 * over and asks for a new fetch. `categoriesStatus` is part of the snapshot, while the status of
 * the request itself is volatile and starts afresh with each tree.
 */
import { getSnapshot, types } from "mobx-state-tree"

import { getCategories } from "@/services/api/categories/getCategories"
import { byKey } from "@/utils/byKey"
import { logger } from "@/utils/logger/LoggerIndex"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow, type Generation } from "../helpers/asyncAction"
import { openChanges } from "../helpers/openChanges"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import {
  AccountServiceModel,
  ActivityStoreModel,
  AuthServiceModel,
  AuthStatus,
  CareerFilterModel,
  CartStoreModel,
  CompanyAdStoreModel,
  CompanyStoreModel,
  DepartmentStoreModel,
  EmailTicketTransferStoreModel,
  FeedStoreModel,
  FileStoreModel,
  IndustryStoreModel,
  JobStoreModel,
  LinkingServiceModel,
  MembershipStoreModel,
  MessagingServiceModel,
  NotificationStoreModel,
  OfferCategoryStoreModel,
  OfferStoreModel,
  OfficeLocationStoreModel,
  OnboardingStoreModel,
  PaymentCardStoreModel,
  PaymentServiceModel,
  PerkStoreModel,
  PostStoreModel,
  ReactionStoreModel,
  SearchResultStoreModel,
  SettingsStoreModel,
  SubjectAreaStoreModel,
  TicketScannerServiceModel,
  TicketStoreModel,
  UIStoreModel,
  UserLocationModel,
  UserStoreModel,
  UserSurveyStoreModel,
  ZyrNodeModel,
} from "../ModelsIndex"
import { initialState } from "./initialState"
import { setLocales } from "./setLocales"

/** The root of the app's one model tree. */
export const RootStoreModel = types
  .model("RootStore", {
    onboardingStore: OnboardingStoreModel,
    settingsStore: SettingsStoreModel,
    uiStore: UIStoreModel,
    activityStore: ActivityStoreModel,
    reactionStore: ReactionStoreModel,
    careerFilter: CareerFilterModel,
    cartStore: CartStoreModel,
    companyAdStore: CompanyAdStoreModel,
    companyStore: CompanyStoreModel,
    departmentStore: DepartmentStoreModel,
    emailTicketTransferStore: EmailTicketTransferStoreModel,
    feedStore: FeedStoreModel,
    fileStore: FileStoreModel,
    industryStore: IndustryStoreModel,
    jobStore: JobStoreModel,
    membershipStore: MembershipStoreModel,
    notificationStore: NotificationStoreModel,
    offerCategoryStore: OfferCategoryStoreModel,
    offerStore: OfferStoreModel,
    officeLocationStore: OfficeLocationStoreModel,
    paymentCardStore: PaymentCardStoreModel,
    perkStore: PerkStoreModel,
    postStore: PostStoreModel,
    rootNode: ZyrNodeModel,
    searchResultStore: SearchResultStoreModel,
    subjectAreaStore: SubjectAreaStoreModel,
    ticketStore: TicketStoreModel,
    userStore: UserStoreModel,
    userSurveyStore: UserSurveyStoreModel,
    accountService: AccountServiceModel,
    authService: AuthServiceModel,
    linkingService: LinkingServiceModel,
    messagingService: MessagingServiceModel,
    paymentService: PaymentServiceModel,
    ticketScannerService: TicketScannerServiceModel,
    userLocation: UserLocationModel,
    /** Whether the category fixtures of the current sign-in have settled. */
    categoriesStatus: types.optional(
      types.enumeration("CategoriesStatus", ["initializing", "should-fetch", "done"]),
      "initializing",
    ),
  })
  .volatile(status("getCategories"))
  .extend(withEnvironment)
  .views((self) => ({
    get circuitBreakerActive() {
      return self.env.api.circuitBreakerActive
    },
    // Each part only has to have left its first state, whatever came of it: someone who is signed
    // out counts as ready too, since `authStatus` need only differ from `Pending`.
    get appIsReady() {
      return (
        self.authService.authStatus !== AuthStatus.Pending &&
        !self.accountService.initializing &&
        self.activityStore.hasUpcomingActivities !== "initializing" &&
        self.authService.authenticatedFlagsStatus !== "initializing"
      )
    },
    // Here the results count. After `signOutReset`, `hasUpcomingActivities` is "dontknow" and
    // `categoriesStatus` is "should-fetch", so either of them keeps this false until the next
    // user's data is there.
    get showMainStack() {
      return (
        self.authService.authStatus === AuthStatus.Authenticated &&
        self.accountService.hasAccount &&
        self.accountService.hasRoleStudent &&
        self.activityStore.hasUpcomingActivities !== "dontknow" &&
        self.authService.authenticatedFlagsStatus === "done" &&
        self.categoriesStatus === "done"
      )
    },
  }))
  .actions((self) => {
    // Both actions below must use this same object: one raises the count, the other hands it to
    // `asyncAction`. In the closure there is one for each root store, and it stays out of
    // snapshots.
    const categoryFetches: Generation = { current: 0 }
    return {
      /** Has the fixtures fetched again. A reply that is on its way may be in another language. */
      setShouldFetchCategories() {
        categoryFetches.current++
        // With "pending" left in place, `getCategories` would return at its first check, and the
        // old request would keep the new one from starting.
        self.getCategoriesStatus = "idle"
        self.categoriesStatus = "should-fetch"
      },
      getCategories: asyncAction(
        self,
        function* (): Flow {
          // "done" ends the call early unless the last request failed: "done" with "idle" returns,
          // "done" with "error" fetches again, and so does "should-fetch" with "idle".
          const { categoriesStatus, getCategoriesStatus } = self
          if (getCategoriesStatus === "pending") return
          if (categoriesStatus === "done" && getCategoriesStatus !== "error") return

          // The language is read as the request is made. A later change of language needs
          // `setShouldFetchCategories`, or "done" would keep the old texts.
          yield* runRequest(self, "getCategories", getCategories(self.settingsStore.language), (result) => {
            const { perkStore, subjectAreaStore, offerCategoryStore } = self
            applyCheckedSnapshot(perkStore.perks, byKey(result.perks))
            applyCheckedSnapshot(subjectAreaStore.subjectAreaCategories, byKey(result.subjectAreaCategories))
            applyCheckedSnapshot(offerCategoryStore.offerCategories, byKey(result.offerCategories))
          })
          // Without an answer, the saved catalogue will do.
          const { offerStore, offerCategoryStore } = self
          // An empty filter gets all categories, and a filter with a choice in it is left alone.
          // With three categories in the store, an empty filter ends up with three, and a filter
          // of one keeps its one.
          if (offerStore.filter.offerCategories.size === 0) {
            offerStore.filter.setCategories([...offerCategoryStore.offerCategories.values()])
          }
          // Set after a failed request as well, so that `showMainStack` isn't held back by it. The
          // "error" that stays in `getCategoriesStatus` lets a later call try again.
          self.categoriesStatus = "done"
        },
        categoryFetches,
      ),
    }
  })
  .actions((self) => ({
    // mobx-state-tree calls this hook itself once the root has been created from its snapshot, so
    // the saved language is already there for `setLocales`.
    afterCreate() {
      const { settingsStore, authService, cartStore } = self
      setLocales(settingsStore.language)
      logger.setContext("app_configuration", {
        authState: authService.authState,
        settingsState: settingsStore.settingsState,
      })
      cartStore.cancelPersistedPurchases()
    },
    /** Forgets the user who has signed out. What belongs to the device stays, and so do the catalogues. */
    signOutReset() {
      // Taken before the stores are replaced, and as plain snapshots: a live node belongs to one
      // place in one tree and dies with its old store, while plain data can go into a new one.
      const { perks } = getSnapshot(self.perkStore)
      const { subjectAreaCategories } = getSnapshot(self.subjectAreaStore)
      const { offerCategories } = getSnapshot(self.offerCategoryStore)

      // New instances, not new values in the old ones: pending actions of the old stores must find them dead.
      self.onboardingStore = OnboardingStoreModel.create({})
      self.uiStore = UIStoreModel.create({})
      // "initializing" would turn `appIsReady` false again. "dontknow" leaves it alone and still
      // holds `showMainStack` back.
      self.activityStore = ActivityStoreModel.create({ hasUpcomingActivities: "dontknow" })
      self.careerFilter = CareerFilterModel.create({})
      // Unlike its neighbours, the cart store stays the same instance and clears itself, so work
      // pending in it doesn't find a dead node.
      self.cartStore.signOutReset()
      self.companyAdStore = CompanyAdStoreModel.create({})
      self.companyStore = CompanyStoreModel.create({})
      self.departmentStore = DepartmentStoreModel.create({})
      self.feedStore = FeedStoreModel.create({})
      self.industryStore = IndustryStoreModel.create({})
      self.jobStore = JobStoreModel.create({})
      self.membershipStore = MembershipStoreModel.create({})
      self.notificationStore = NotificationStoreModel.create({})
      // The saved catalogue moves into the new store, as it does for the perks and subject areas
      // below. `getCategories` can fall back on it if the next fetch fails.
      self.offerCategoryStore = OfferCategoryStoreModel.create({ offerCategories })
      self.offerStore = OfferStoreModel.create({})
      self.officeLocationStore = OfficeLocationStoreModel.create({})
      self.paymentCardStore = PaymentCardStoreModel.create({})
      self.perkStore = PerkStoreModel.create({ perks })
      self.userStore = UserStoreModel.create({})
      self.postStore = PostStoreModel.create({})
      self.fileStore = FileStoreModel.create({})
      self.reactionStore = ReactionStoreModel.create({})
      // This model and the survey store start from a prepared snapshot instead of an empty one.
      self.rootNode = ZyrNodeModel.create(initialState.rootNode)
      self.searchResultStore = SearchResultStoreModel.create({})
      self.subjectAreaStore = SubjectAreaStoreModel.create({ subjectAreaCategories })
      self.ticketStore = TicketStoreModel.create({})
      // `appIsReady` needs `initializing` to be false, so the new service is told that there is
      // nothing to wait for.
      self.accountService = AccountServiceModel.create({ initializing: false })
      self.userSurveyStore = UserSurveyStoreModel.create(initialState.userSurveyStore)

      // This lives outside the tree, so replacing the stores doesn't touch it.
      openChanges.forget()
      // Takes `categoriesStatus` away from "done" and outdates a fetch that began before the
      // sign-out.
      self.setShouldFetchCategories()
      self.settingsStore.signOutReset()
      // Settings and auth are reset in place as well. The whole reset is one action, so observers
      // react once at its end and don't see a tree with half of its stores replaced.
      self.authService.signOutReset()
    },
  }))
