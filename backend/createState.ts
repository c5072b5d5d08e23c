/*
 * Builds the backend's whole state as one plain object: collections seeded by the `data` modules,
 * next to maps, lists and settings that begin empty or at a fixed value. Each call runs the
 * factories anew and makes new empty maps and lists, so nothing written into those carries over
 * from one state to the next. Sample dates such as those of accounts and activities are counted
 * from the moment of the call, so a new state also has fresh dates. The jobs are built from a
 * `createCompanies` call of their own, not from the list kept under `companies`.
 */
import type { CareerFilterDto } from "../app/services/api/career-filter/CareerFilterDto"
import { createAccounts, createIdentityUsers } from "./data/accounts"
import { createActivities } from "./data/activities"
import { createCards } from "./data/cards"
import { createCompanies } from "./data/companies"
import { createCompanyAds } from "./data/companyAds"
import { createDepartments } from "./data/departments"
import { createFeatureFlags } from "./data/featureFlags"
import {
  createCompanyFollows,
  createFollows,
  createSavedActivities,
  createSavedJobs,
  createSavedOffers,
  type KeysByUser,
} from "./data/follows"
import { createJobs } from "./data/jobs"
import { createMembershipApplications } from "./data/membershipApplications"
import { createMemberships } from "./data/memberships"
import { createMembershipTypes } from "./data/membershipTypes"
import { createGlances, createNotifications } from "./data/notifications"
import { createOffers } from "./data/offers"
import { createPosts } from "./data/posts"
import { createScanSessions } from "./data/scanSessions"
import { createTickets } from "./data/tickets"
import { createDiscountCodes, createTicketTypes } from "./data/ticketTypes"
import type { Mail } from "./identity/mails"
import type { LoggedRequest } from "./server/requestLog"
import type { StagedReply } from "./server/stagedReplies"
import type { Purchase } from "./shop/Purchase"
import type { Upload } from "./uploads/Upload"

/** Everything that a reset puts back. */
export const createState = () => ({
  accounts: createAccounts(),
  identityUsers: createIdentityUsers(),
  departments: createDepartments(),
  companies: createCompanies(),
  companyAds: createCompanyAds(),
  jobs: createJobs(createCompanies()),
  savedJobs: createSavedJobs(),
  companyFollows: createCompanyFollows(),
  companyConnections: new Map() as KeysByUser,
  offers: createOffers(),
  savedOffers: createSavedOffers(),
  /** When students last redeemed an offer, and the codes that they got, by the keys of both. */
  offerUses: new Map<string, number>(),
  offerCodes: new Map<string, string>(),
  careerFilters: new Map<string, CareerFilterDto>(),
  activities: createActivities(),
  posts: createPosts(),
  ticketTypes: createTicketTypes(),
  discountCodes: createDiscountCodes(),
  tickets: createTickets(),
  scanSessions: createScanSessions(),
  cards: createCards(),
  purchases: [] as Purchase[],
  /** How long the shop's queue takes over a purchase. */
  processingMs: 1000,
  /** How long after a payment the shop hears of it. Banks take their time. */
  approvalMs: 0,
  membershipTypes: createMembershipTypes(),
  memberships: createMemberships(),
  membershipApplications: createMembershipApplications(),
  notifications: createNotifications(),
  notificationGlances: createGlances(),
  /** Whose push messages a device gets, by the device's token. */
  pushTokens: new Map<string, string>(),
  follows: createFollows(),
  savedActivities: createSavedActivities(),
  featureFlags: createFeatureFlags(),
  buildNumber: 0,
  mails: [] as Mail[],
  requests: [] as LoggedRequest[],
  stagedReplies: [] as StagedReply[],
  uploads: new Map<string, Upload>(),
})

/**
 * Read off the function, so a field added above belongs to the type without a second declaration.
 * This is why the empty lists and maps spell out what they hold: a bare `[]` or `new Map()` would
 * say nothing of it.
 */
export type State = ReturnType<typeof createState>
