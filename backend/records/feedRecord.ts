/*
 * Composes one user's feed as a flat list of typed items. Activities, posts, jobs and offers are
 * merged by date into news, while ads, promotions and carousels form a separate queue of extras.
 * The ranking puts an announcement first and then feeds the queue in between the news until either
 * runs out.
 */
import type { State } from "../createState"
import { image } from "../pictures/image"
import { partialActivity } from "./activityRecord"
import { companyAdRecord } from "./companyAdRecord"
import { fullCompany } from "./companyRecord"
import { partialDepartment } from "./departmentRecord"
import { partialJob } from "./jobRecord"
import { partialOffer } from "./offerRecord"
import { postRecord } from "./postRecord"

type FeedItem = { type: string; data: unknown }

const CAROUSEL_LENGTH = 8
const SINGLE_AD_COUNT = 3

const announcement = {
  announcementKey: "welcome-back",
  bannerImage: image("poster", "Find your people this term"),
  link: "https://www.kivo.example/news",
}

/** What is new, the latest first. */
const newsFor = (state: State, userKey: string) =>
  [
    ...state.activities.map((activity) => ({
      type: "activity_created",
      data: partialActivity(state, userKey, activity),
      date: activity.createdAt,
    })),
    ...state.posts.map((post) => ({
      type: "post_created",
      data: postRecord(state, userKey, post),
      date: post.createdAt,
    })),
    ...state.jobs.map((job) => ({
      type: "job_published",
      data: partialJob(state, userKey, job),
      date: job.startDate,
    })),
    ...state.offers.map((offer) => ({
      type: "offer_published",
      data: partialOffer(state, userKey, offer),
      date: offer.startDate,
    })),
  ]
    .toSorted((one, other) => other.date - one.date)
    .map(({ type, data }): FeedItem => ({ type, data }))

/** What stands between the news, each at every third place. */
const extrasFor = (state: State, userKey: string): FeedItem[] => {
  // The ads are split without overlap: the first three stand alone and the rest share the
  // carousel. With five ads, three are single and two are in the carousel.
  const ads = state.companyAds.map((ad) => companyAdRecord(state, ad))
  const singleAds = ads.slice(0, SINGLE_AD_COUNT).map((data) => ({ type: "company_ad", data }))
  const promotions = state.companies
    .filter(({ isPromoted }) => isPromoted)
    .map((company) => ({ type: "company_promotion", data: fullCompany(state, userKey, company) }))
  // Departments the user follows already are left out, so this list changes as the user follows
  // more.
  const departments = state.departments
    .map((department) => partialDepartment(state, userKey, department))
    .filter(({ isFollowing }) => !isFollowing)
  const jobs = state.jobs.map((job) => partialJob(state, userKey, job))
  const offers = state.offers.map((offer) => partialOffer(state, userKey, offer))

  // The order here is the order of appearance, so what stands late is seen only if there is enough
  // news. Jobs and offers are cut from the end of their stored lists, the others from the start.
  return [
    ...singleAds.slice(0, 1),
    { type: "department_carousel", data: departments.slice(0, CAROUSEL_LENGTH) },
    ...promotions.slice(0, 1),
    { type: "company_ad_carousel", data: ads.slice(SINGLE_AD_COUNT) },
    { type: "job_carousel", data: jobs.slice(-CAROUSEL_LENGTH) },
    { type: "offer_carousel", data: offers.slice(-CAROUSEL_LENGTH) },
    ...singleAds.slice(1),
    ...promotions.slice(1),
  ]
}

/**
 * With 2, an extra follows the second, fourth and sixth news item, and so on.
 */
const NEWS_BETWEEN_EXTRAS = 2

export const rankFeed = (state: State, userKey: string): FeedItem[] => {
  // Built anew for each call, so the ranking can empty this array with shift without touching the
  // state.
  const extras = extrasFor(state, userKey)
  return [
    { type: "announcement", data: announcement },
    ...newsFor(state, userKey).flatMap((item, index) => {
      // The position is tested first, because shift removes an extra as soon as it runs. Five news
      // items take two extras, after the second and the fourth; the remaining extras are dropped.
      // Once the queue is empty shift gives undefined and the news item stands alone.
      const extra = (index + 1) % NEWS_BETWEEN_EXTRAS === 0 && extras.shift()
      return extra ? [item, extra] : [item]
    }),
  ]
}
