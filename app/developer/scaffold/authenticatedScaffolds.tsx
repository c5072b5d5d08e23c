/*
 * Maps scaffold names to ready-made elements for the screens that need an account. Those that get
 * a route have it built by show, with sample keys as params; the others are used directly. Some
 * sit in a wrapper: the checkout containers supply a cart and hold the screen back until it
 * exists, the transfer container puts a ticket in transfer, and the tab bar emulator takes up the
 * room of a tab bar. The elements are created as the module loads, but their components run only
 * when ScaffoldScreen draws them, so an entry that is not picked fetches nothing.
 */
import { QVHuntCelebration } from "@/modules/hunt/QVHuntCelebration"
import { MembershipCheckoutStackNavigator } from "@/navigators/checkout/MembershipCheckoutStackNavigator"
import { TicketCheckoutStackNavigator } from "@/navigators/checkout/TicketCheckoutStackNavigator"
import { ExplorerStackNavigator } from "@/navigators/stacks/ExplorerStackNavigator"
import * as Screens from "@/screens/ScreensIndex"
import { sampleKeys } from "../sampleKeys"
import { MembershipCheckoutContainer } from "./MembershipCheckoutContainer"
import { show } from "./show"
import { TabBarEmulator } from "./TabBarEmulator"
import { TicketCheckoutContainer } from "./TicketCheckoutContainer"
import { TransferTicketContainer } from "./TransferTicketContainer"

/**
 * These constants bear the names of route params so that entries can use the shorthand: {
 * activityKey } passes { activityKey: "spex-premiere" }. As show runs once per entry while the
 * table is built, a screen also keeps the same route key from one render to the next.
 */
const activityKey = sampleKeys.activity
const companyKey = sampleKeys.company
const departmentKey = sampleKeys.department
/**
 * MembershipPeriods uses this twice, for the container that fills the cart and for the navigator's
 * route. The two must agree, or the cart would hold periods of another membership than the route
 * names. The test of the sample keys checks that the sample student has an open application for
 * it.
 */
const membershipTypeKey = sampleKeys.membershipType
/**
 * Not the same as companyKey, which serves the profile, the locations and the perks. Offers passes
 * this one under the param name companyKey and writes the company's name out beside it, so a
 * change of sample company has to touch both.
 */
const offerCompanyKey = sampleKeys.offerCompany
const offerKey = sampleKeys.offer
const postKey = sampleKeys.post
/**
 * Goes to Jobs and Offers, the two entries here whose params include a recordContext.
 */
const recordContext = "scaffold"

/** What needs someone to be signed in. */
export const AUTHENTICATED_SCAFFOLDS = {
  Activity: show(Screens.ActivityDetailScreen, "activityDetail", { activityKey }),
  AddMembership: show(Screens.AddMembershipScreen, "addMembership", { membershipTypeKey }),
  AppOnboarding: <Screens.AppOnboarding />,
  CampusExplorer: <Screens.CampusExplorerScreen />,
  CareerExplorer: <Screens.CareerExplorerScreen />,
  CareerOnboarding: <Screens.CareerOnboarding />,
  Company: show(Screens.CompanyDetailScreen, "companyProfile", { companyKey }),
  CompanyLocations: show(Screens.CompanyLocationsScreen, "companyLocations", { companyKey }),
  Department: (
    <TabBarEmulator>
      {show(Screens.DepartmentDetailScreen, "departmentDetail", { departmentKey })}
    </TabBarEmulator>
  ),
  DepartmentExplorer: <ExplorerStackNavigator />,
  DepartmentPosts: show(Screens.DepartmentPostsScreen, "departmentPosts", { departmentKey }),
  ClaimEmailTicketTransfer: show(Screens.ClaimEmailTicketTransferScreen, "claimTicket", {
    emailTicketTransferKey: "foobar",
  }),
  Faq: show(Screens.FaqScreen, "faq", { activityKey }),
  FollowingCompanies: show(Screens.FollowingCompaniesScreen, "followingCompanies"),
  FollowingDepartments: show(Screens.FollowingDepartmentsScreen, "followingDepartments"),
  Job: (
    <TabBarEmulator>{show(Screens.JobDetailScreen, "jobScreen", { jobKey: sampleKeys.job })}</TabBarEmulator>
  ),
  Jobs: (
    <TabBarEmulator>
      {show(Screens.JobsScreen, "jobs", { jobKeys: [sampleKeys.job], recordContext })}
    </TabBarEmulator>
  ),
  MembershipApplicationDetail: (
    <MembershipCheckoutContainer membershipTypeKey={membershipTypeKey}>
      <Screens.MembershipApplicationDetailScreen />
    </MembershipCheckoutContainer>
  ),
  MembershipApplicationForm: (
    <MembershipCheckoutContainer membershipTypeKey={membershipTypeKey}>
      <Screens.MembershipApplicationFormScreen />
    </MembershipCheckoutContainer>
  ),
  MembershipDetail: show(Screens.MembershipDetailScreen, "membershipDetail", { membershipTypeKey }),
  MembershipPeriods: (
    <MembershipCheckoutContainer membershipTypeKey={membershipTypeKey}>
      {show(MembershipCheckoutStackNavigator, "membershipCheckoutStack", { membershipTypeKey })}
    </MembershipCheckoutContainer>
  ),
  Memberships: show(Screens.MembershipsScreen, "memberships", { membershipTypeKeys: [membershipTypeKey] }),
  MembershipUnderReview: (
    <MembershipCheckoutContainer membershipTypeKey={membershipTypeKey}>
      <Screens.MembershipUnderReviewScreen />
    </MembershipCheckoutContainer>
  ),
  Notification: show(Screens.NotificationDetailScreen, "notificationDetail", {
    notificationKey: sampleKeys.notification,
  }),
  Notifications: <Screens.NotificationsScreen />,
  Offer: show(Screens.OfferDetailScreen, "offerDetail", { offerKey }),
  Offers: show(Screens.CompanyOffersScreen, "companyOffers", {
    companyKey: offerCompanyKey,
    companyName: "Ångan Kaffebar",
    recordContext,
  }),
  OfferSelect: show(Screens.OfferSelectScreen, "offerSelect", {
    ownerType: "company",
    ownerKey: offerCompanyKey,
  }),
  ZyrNode: show(Screens.ZyrNodeScreen, "zyrNode", { zyrNodeKey: sampleKeys.zyrNode, isFullScreen: true }),
  Perks: show(Screens.PerksScreen, "perks", { companyKey }),
  Posts: (
    <TabBarEmulator>{show(Screens.ActivityPostsScreen, "activityPosts", { activityKey })}</TabBarEmulator>
  ),
  PostDetail: show(Screens.PostDetailScreen, "activityPost", { postKey, activityKey }),
  Profile: <Screens.AccountScreen />,
  RequestedInfo: (
    <TicketCheckoutContainer>
      <Screens.RequestedInfoScreen />
    </TicketCheckoutContainer>
  ),
  Ticket: <TabBarEmulator>{show(Screens.TicketScreen, "ticketScreen", { activityKey })}</TabBarEmulator>,
  TicketTypes: (
    <TicketCheckoutContainer>
      {show(TicketCheckoutStackNavigator, "ticketCheckoutStack", { activityKey })}
    </TicketCheckoutContainer>
  ),
  TransferTicket: (
    <TransferTicketContainer activityKey={sampleKeys.transferActivity}>
      <Screens.TransferTicketScreen />
    </TransferTicketContainer>
  ),
  User: show(Screens.UserDetailScreen, "userDetail", { userKey: sampleKeys.user }),
  QVHuntCelebration: <QVHuntCelebration />,
  ImageGallery: show(Screens.ImageGalleryScreen, "imageGallery", { images: [] }),
  ImageGalleryFullscreen: show(Screens.ImageGalleryFullscreenScreen, "imageGalleryFullscreen", {
    activeIndex: 0,
    images: [],
  }),
}

/**
 * Follows the table's keys, so a new entry extends the type by itself. ScaffoldScreen looks
 * entries up by plain property name, so the build setting must match a key letter for letter.
 */
export type AuthenticatedScaffoldType = keyof typeof AUTHENTICATED_SCAFFOLDS
