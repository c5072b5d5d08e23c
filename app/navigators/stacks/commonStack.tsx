/*
 * Keeps one table of route names and their screens, and turns it into Screen elements for the
 * stack that is passed in. The navigators call commonStack as a plain function among their
 * children, because a navigator accepts screens but not a component that would render them. A
 * route added to the table thus appears in each stack that makes the call.
 */
import type { RouteProp } from "@react-navigation/native"
import type { ElementType, ReactNode } from "react"
import {
  ActivityDetailScreen,
  ActivityPostsScreen,
  AddMembershipScreen,
  CampusExplorerScreen,
  CompaniesScreen,
  CompanyDetailScreen,
  CompanyLocationsScreen,
  CompanyOffersScreen,
  DepartmentActivities,
  DepartmentDetailScreen,
  DepartmentFollowersScreen,
  DepartmentOffersScreen,
  DepartmentPostsScreen,
  DepartmentsScreen,
  FaqScreen,
  FollowingCompaniesScreen,
  FollowingDepartmentsScreen,
  JobDetailScreen,
  JobsScreen,
  MapScreen,
  MembershipApplicationRejectedScreen,
  MembershipDetailScreen,
  MembershipsScreen,
  OfferDetailScreen,
  OfferLocationsScreen,
  OfferSelectScreen,
  PerksScreen,
  PostDetailScreen,
  UserDetailScreen,
  UserMembershipsScreen,
  ZyrNodeScreen,
} from "@/screens/ScreensIndex"
import type { CommonParamList } from "@/utils/navigation/routes"
import { TicketStackNavigator } from "../ticket/TicketStackNavigator"

/**
 * Ties the table to CommonParamList: a route without an entry fails the type check, and so does a
 * screen that needs props other than its own route. A screen's params are checked against the name
 * it is listed under.
 */
type CommonScreens = {
  [Name in keyof CommonParamList]: (props: { route: RouteProp<CommonParamList, Name> }) => ReactNode
}

/**
 * PostDetailScreen serves activityPost, departmentPost and companyPost, so it has to cope with the
 * params of all three. The names stay separate because pageRouter compares names first: a
 * companyPost never counts as the activityPost in view.
 */
const commonScreens: CommonScreens = {
  userDetail: UserDetailScreen,
  activityDetail: ActivityDetailScreen,
  activityPost: PostDetailScreen,
  activityPosts: ActivityPostsScreen,
  departmentActivities: DepartmentActivities,
  departmentDetail: DepartmentDetailScreen,
  departmentExplorer: CampusExplorerScreen,
  departments: DepartmentsScreen,
  departmentFollowers: DepartmentFollowersScreen,
  departmentPost: PostDetailScreen,
  departmentPosts: DepartmentPostsScreen,
  faq: FaqScreen,
  followingDepartments: FollowingDepartmentsScreen,
  zyrNode: ZyrNodeScreen,
  ticketStack: TicketStackNavigator,
  addMembership: AddMembershipScreen,
  membershipApplicationRejected: MembershipApplicationRejectedScreen,
  membershipDetail: MembershipDetailScreen,
  memberships: MembershipsScreen,
  userMemberships: UserMembershipsScreen,
  companies: CompaniesScreen,
  companyLocations: CompanyLocationsScreen,
  companyPost: PostDetailScreen,
  companyProfile: CompanyDetailScreen,
  followingCompanies: FollowingCompaniesScreen,
  jobScreen: JobDetailScreen,
  jobs: JobsScreen,
  perks: PerksScreen,
  companyOffers: CompanyOffersScreen,
  departmentOffers: DepartmentOffersScreen,
  offerDetail: OfferDetailScreen,
  offerLocations: OfferLocationsScreen,
  offerSelect: OfferSelectScreen,
  mapScreen: MapScreen,
}

/** The routes that open in whichever tab the student is. Each stack that calls this gets its own. */
export const commonStack = (Stack: { Screen: ElementType }) =>
  Object.entries(commonScreens).map(([name, component]) => (
    <Stack.Screen key={name} name={name} component={component} />
  ))
