/*
 * Gathers the route groups of the student app into one plugin, which registers them one after
 * another. Hooks that the caller put on `app` beforehand, such as the token check, are inherited
 * by the groups.
 */
import type { FastifyInstance } from "fastify"

import { accountRoutes } from "./account"
import { activityRoutes } from "./activity"
import { careerFilterRoutes } from "./career-filter"
import { cartRoutes } from "./cart"
import { companyRoutes } from "./company"
import { companyAdRoutes } from "./company-ad"
import { departmentRoutes } from "./department"
import { eventRoutes } from "./event"
import { feedRoutes } from "./feed"
import { jobRoutes } from "./job"
import { membershipRoutes } from "./membership"
import { membershipApplicationRoutes } from "./membership-application"
import { notificationRoutes } from "./notification"
import { offerRoutes } from "./offer"
import { postRoutes } from "./post"
import { postUploadRoutes } from "./post-upload"
import { reactionRoutes } from "./reaction"
import { searchRoutes } from "./search"
import { startUpRoutes } from "./start-up"
import { supportRoutes } from "./support"
import { surveyRoutes } from "./survey"
import { ticketRoutes } from "./ticket"
import { userRoutes } from "./user"
import { zyrNodeRoutes } from "./zyr-node"

/**
 * A group has to be listed here to be reachable. The order doesn't decide which route answers, as
 * Fastify matches by path, but two groups with the same method and path make the start fail.
 */
const domains = [
  startUpRoutes,
  eventRoutes,
  supportRoutes,
  accountRoutes,
  zyrNodeRoutes,
  departmentRoutes,
  activityRoutes,
  ticketRoutes,
  cartRoutes,
  membershipRoutes,
  membershipApplicationRoutes,
  postRoutes,
  postUploadRoutes,
  reactionRoutes,
  userRoutes,
  offerRoutes,
  companyRoutes,
  companyAdRoutes,
  jobRoutes,
  careerFilterRoutes,
  feedRoutes,
  searchRoutes,
  surveyRoutes,
  notificationRoutes,
]

/**
 * Waiting for each `register` loads that group before the next, so a failing group stops the start
 * at its place.
 */
export const studentAppRoutes = async (app: FastifyInstance) => {
  for (const routes of domains) await app.register(routes)
}
