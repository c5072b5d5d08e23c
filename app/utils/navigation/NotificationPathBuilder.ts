/*
 * Describes, in types alone, how a notification's subject becomes a route: a builder takes the
 * keys of the subject and returns a name with parameters for `navigate`. Callers thus need not
 * know how the navigator is nested.
 */
import type { AnyParamList, CommonParamList } from "./routes"

/** A route with its parameters, to be handed to `navigate`. */
export type NavigationTarget = {
  /**
   * Indexing the mapped type by its own keys gives a union with one pair per route, so a name
   * can't be combined with another route's parameters.
   */
  [Name in keyof AnyParamList]: { name: Name; params: AnyParamList[Name] }
}[keyof AnyParamList]

/** Where a notification leads, for each kind of thing that it can be about. */
export type NotificationPathBuilder = {
  activity(activityKey: string): NavigationTarget
  /**
   * The post's key comes first here, but second in link paths. Both are strings, so the compiler
   * won't notice a swap.
   */
  activityPost(postKey: string, activityKey: string, section?: string): NavigationTarget
  activities(activityKeys: string[]): NavigationTarget
  company(companyKey: string): NavigationTarget
  companyPost(postKey: string, companyKey: string, section?: string): NavigationTarget
  companies(companyKeys: string[]): NavigationTarget
  department(departmentKey: string): NavigationTarget
  departmentPost(postKey: string, departmentKey: string, section?: string): NavigationTarget
  departments(departmentKeys: string[]): NavigationTarget
  job(jobKey: string): NavigationTarget
  jobs(jobKeys: string[], recordContext: string): NavigationTarget
  membership(membershipTypeKey: string): NavigationTarget
  membershipApplication(membershipTypeKey: string): NavigationTarget
  membershipApplicationRejected(params: CommonParamList["membershipApplicationRejected"]): NavigationTarget
  memberships(membershipTypeKeys: string[]): NavigationTarget
  ticket(activityKey: string): NavigationTarget
}
