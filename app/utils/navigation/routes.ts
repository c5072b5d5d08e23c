/*
 * Types the navigation of the app; nothing here runs. Each list maps the route names of one
 * navigator or group to their parameters, with `undefined` for a route that takes none.
 * CommonParamList is mixed into the seven tab stacks and the signed-in group, and
 * NavigatorScreenParams nests one list in another. The lists meet in AnyParamList, from which
 * RouteName and the global RootParamList follow, so a changed route shows up as type errors where
 * it is opened.
 */
import type { NavigatorScreenParams } from "@react-navigation/native"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import type { ReactionTarget, ReactionType } from "@/services/api/reaction/reactionTypes"

/** Every route with its parameters. A misspelt route, or a wrong parameter, does not compile. */

export type GalleryImage = { md: string; xl: string }
type LabelledLocation = { coordinates: { latitude: number; longitude: number }; label: string }
type Rectangle = { left: number; top: number; width: number; height: number }
/**
 * Mixed into the three post routes, so that `section` stays optional and alike in all of them.
 */
type PostSection = { section?: string }

export type TicketStackParamList = {
  ticketScreen: { activityKey: string }
  qrModal: { ticketKey: string; ticketNumber: number; ticketCount: number }
}

/** The routes that every tab carries, and the signed-in root group as well. */
export type CommonParamList = {
  userDetail: { userKey: string }
  activityDetail: { activityKey: string }
  activityPost: { postKey: string; activityKey: string } & PostSection
  activityPosts: { activityKey: string }
  departmentActivities: { departmentKey: string }
  departmentDetail: { departmentKey: string }
  /**
   * With `| undefined` the route may be opened without parameters; usePush then makes its second
   * argument optional. Otherwise the parameters name one of the two inner screens.
   */
  departmentExplorer: NavigatorScreenParams<{ forYou: undefined; explorer: undefined }> | undefined
  departments: { departmentKeys: string[] }
  departmentFollowers: { departmentKey: string; departmentName: string }
  departmentPost: { postKey: string; departmentKey: string } & PostSection
  departmentPosts: { departmentKey: string }
  faq: { activityKey: string }
  followingDepartments: undefined
  zyrNode: { zyrNodeKey: string; isFullScreen: boolean }
  /**
   * Lacks the `| undefined` of other nested navigators: both ticket screens need keys, so a caller
   * has to say what to open inside.
   */
  ticketStack: NavigatorScreenParams<TicketStackParamList>
  addMembership: { membershipTypeKey: string }
  membershipApplicationRejected: {
    membershipTypeKey: string
    membershipName: string
    rejectReason: string
    /**
     * The key is required even when there is no logo: pass null, as leaving it out does not
     * compile.
     */
    membershipLogoUrl: string | null
  }
  membershipDetail: { membershipTypeKey: string }
  memberships: {
    membershipTypeKeys: string[]
    headerText?: string
    headerTx?: TxKeyPath
    headerTxOptions?: TxOptions
  }
  userMemberships: undefined
  companies: { companyKeys: string[] }
  companyLocations: { companyKey: string }
  companyPost: { postKey: string; companyKey: string } & PostSection
  companyProfile: { companyKey: string; companyProfileKey?: string; companyQrKey?: string }
  followingCompanies: undefined
  jobScreen: { jobKey: string; selectedLocationKey?: string }
  /**
   * Takes either a list of jobs or one company. The `undefined` on the other key makes { jobKeys:
   * ["a"], companyKey: "c" } a type error, yet lets a screen read both keys without telling the
   * cases apart first.
   */
  jobs: ({ jobKeys: string[]; companyKey?: undefined } | { companyKey: string; jobKeys?: undefined }) & {
    recordContext?: string
    selectedLocationKey?: string
  }
  perks: { companyKey: string; perkName?: string }
  companyOffers: { companyKey: string; companyName: string; recordContext: string }
  departmentOffers: { departmentKey: string; departmentName: string; recordContext: string }
  offerDetail: { offerKey: string }
  offerLocations: { offerKey: string }
  offerSelect: { ownerKey: string; ownerType: string }
  mapScreen: { headerText: string; locations: LabelledLocation[]; showQVHunt?: boolean }
}

export type CalendarStackParamList = { calendar: undefined } & CommonParamList
export type MembershipStackParamList = { membershipTypes: undefined } & CommonParamList
export type HomeStackParamList = { home: undefined } & CommonParamList
export type ExplorerStackParamList = { campusExplorer: undefined } & CommonParamList
type CareerExplorerParamList = { companiesTab: undefined; jobsTab: undefined }
export type CareerStackParamList = {
  careerExplorer: NavigatorScreenParams<CareerExplorerParamList> | undefined
} & CommonParamList
export type OffersStackParamList = { offersExplorer: undefined } & CommonParamList
export type NotificationStackParamList = {
  notificationDetail: { notificationKey: string }
  notifications: undefined
  /**
   * Places the ticket screen directly in this stack, without `ticketStack` around it. Looking the
   * type up keeps its parameters equal to those of TicketStackParamList.
   */
  ticketScreen: TicketStackParamList["ticketScreen"]
} & CommonParamList

/**
 * A tab can be opened bare or with a screen inside it. From the root that takes two levels:
 * `bottomTabs` with { screen: "homeStack", params: { screen: "faq", params: { activityKey } } }.
 */
export type BottomTabParamList = {
  calendarStack: NavigatorScreenParams<CalendarStackParamList> | undefined
  membershipStack: NavigatorScreenParams<MembershipStackParamList> | undefined
  homeStack: NavigatorScreenParams<HomeStackParamList> | undefined
  careerStack: NavigatorScreenParams<CareerStackParamList> | undefined
  explorerStack: NavigatorScreenParams<ExplorerStackParamList> | undefined
  offersStack: NavigatorScreenParams<OffersStackParamList> | undefined
  notificationStack: NavigatorScreenParams<NotificationStackParamList> | undefined
}

export type SettingsStackParamList = {
  aboutKivo: undefined
  careerSettings: undefined
  generalSettings: undefined
  notificationSettings: undefined
  kivoPay: undefined
  settingsMenu: undefined
  supportForm: undefined
}

export type CareerFilterStackParamList = {
  careerFilter: { context: "company" | "job" }
  areaSelect: undefined
  industrySelect: undefined
  perkSelect: undefined
}

export type OffersFilterStackParamList = { offersFilter: undefined; categorySelect: undefined }

export type ProfileEditorStackParamList = {
  profileEditor: undefined
  subjectAreaSelect: { canSubmit?: boolean } | undefined
}

export type TicketCheckoutStackParamList = {
  ticketTypes: undefined
  requestedInfo: undefined
  checkoutScreen: undefined
  /**
   * The same name also stands in CommonParamList. AnyParamList intersects the lists, so parameters
   * that share a name must agree: a string key in one list and a number in the other would leave a
   * type that no value fits.
   */
  addMembership: { membershipTypeKey: string }
  membershipDetail: { membershipTypeKey: string }
}

export type MembershipCheckoutStackParamList = {
  membershipApplicationDetail: undefined
  membershipApplicationForm: undefined
  checkoutScreen: undefined
  membershipDetail: { membershipTypeKey: string }
  membershipPeriods: undefined
  membershipUnderReview: undefined
}

export type SignedInParamList = {
  bottomTabs: NavigatorScreenParams<BottomTabParamList> | undefined
  claimTicket: { emailTicketTransferKey: string }
  /**
   * These are parameters of the stack itself, not NavigatorScreenParams, so `screen` cannot choose
   * an inner route. Only the two names in `initialScreen` can be asked for.
   */
  membershipCheckoutStack: {
    membershipTypeKey: string
    initialScreen?: "membershipApplicationDetail" | "membershipPeriods"
    shouldGoBackOnSuccess?: boolean
  }
  membershipInvite: { membershipApplicationKey: string }
  notificationDetail: { notificationKey: string }
  notifications: undefined
  profile: undefined
  settingsStack: NavigatorScreenParams<SettingsStackParamList> | undefined
  ticketCheckoutStack: { activityKey: string }
} & CommonParamList

type SignedOutParamList = {
  landingPage: undefined
  resetPassword: undefined
  resetPasswordPending: undefined
  roleStudentOnboardingScreen: undefined
  signup: undefined
  verifyAccount: undefined
}

export type SignedInModalParamList = {
  careerFilterStack: NavigatorScreenParams<CareerFilterStackParamList> | undefined
  careerOnboarding: undefined
  consumeOfferFeedback: { offerKey: string }
  createPost: { target: { key: string; type: "activity"; name: string; image: object | null } }
  createComment: { postKey: string }
  editPost: { postKey: string }
  editComment: { commentKey: string; postKey: string }
  funFact: { companyKey: string; funFact: string; layout: Rectangle | null }
  reactions: {
    /**
     * Looked up from the reaction types, so a new kind of target is accepted here without an edit.
     */
    targetType: ReactionTarget["type"]
    targetKey: string
    /**
     * "all" is not a reaction but an extra choice beside them.
     */
    reaction: ReactionType | "all"
  }
  offerCode: { offerKey: string }
  offersFilterStack: NavigatorScreenParams<OffersFilterStackParamList> | undefined
  profileEditorStack: NavigatorScreenParams<ProfileEditorStackParamList> | undefined
  pushNotificationsOnboarding: undefined
  studDash: { path?: string; headerText?: string } | undefined
  surveyComment: { userSurveyKey: string }
  transferTicket: undefined
  webScreen: { path: string; headerText: string }
  imageGallery: { images: GalleryImage[] }
  imageGalleryFullscreen: { images: GalleryImage[]; activeIndex: number }
}

/** Open to everyone, signed in or not: these stay open when a student signs in or out. */
export type SharedParamList = {
  termsAndConditions: undefined
  departmentUserInfoScreen: undefined
  ticketScanner: { activityKey: string; sessionId?: string }
  ticketScannerFaq: undefined
  devScreen: undefined
  blankCanvas: undefined
  scaffold: undefined
}

/**
 * Puts signed-in and signed-out routes side by side. The type therefore accepts a route of either
 * group at any time and does not tell whether the navigator holds it at that moment.
 */
export type RootStackParamList = SignedInParamList &
  SignedOutParamList &
  SignedInModalParamList &
  SharedParamList

/** A screen may name any route: the nearest stack that has the route opens it. */
export type AnyParamList = RootStackParamList &
  BottomTabParamList &
  TicketStackParamList &
  CalendarStackParamList &
  MembershipStackParamList &
  HomeStackParamList &
  ExplorerStackParamList &
  CareerStackParamList &
  OffersStackParamList &
  SettingsStackParamList &
  CareerFilterStackParamList &
  OffersFilterStackParamList &
  ProfileEditorStackParamList &
  TicketCheckoutStackParamList &
  MembershipCheckoutStackParamList

/**
 * Bounds the names that usePush accepts, which then looks up the matching parameters in
 * AnyParamList.
 */
export type RouteName = keyof AnyParamList

/**
 * Merges the routes into React Navigation's own global type, so that `useNavigation()` without a
 * type argument checks names and parameters against them. Removing this would loosen those calls
 * across the app.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends AnyParamList {}
  }
}
