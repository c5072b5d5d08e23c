/*
 * Describes the rows of the home feed as one union of models, told apart by the literal in `type`.
 * Rows for activities, ads, companies, offers, jobs, posts and departments hold references, while
 * an announcement lies in its row. FeedStoreModel therefore fills the entity stores first and then
 * adds the rows. The guards at the end narrow a row to its kind, which is how other code gets at
 * the fields that only this kind has.
 */
import { type Instance, types } from "mobx-state-tree"

import { FeedItemType } from "@/services/api/feed/FeedItemType"

import { ActivityModel } from "../activity/ActivityModel"
import { CompanyAdModel } from "../company-ad/CompanyAdModel"
import { CompanyModel } from "../company/CompanyModel"
import { DepartmentModel } from "../department/DepartmentModel"
import { modelAsserter } from "../helpers/modelAsserter"
import { openReference } from "../helpers/openReference"
import { JobModel } from "../job/JobModel"
import { OfferModel } from "../offer/OfferModel"
import { PostModel } from "../post/PostModel"
import { AnnouncementModel } from "./AnnouncementModel"

/**
 * The common start of the row models: `named` and `props` each return a new type and leave this
 * one as it is. The key is a plain string and no identifier, so MST doesn't demand that it be
 * unique in the tree.
 */
const BaseFeedItemModel = types.model("BaseFeedItem", { key: types.string })

/**
 * The literal lets the union pick this model for a snapshot. A new kind of row needs a literal of
 * its own, and a place in the union below.
 */
const ActivityCreatedFeedItemModel = BaseFeedItemModel.named("ActivityCreatedFeedItem").props({
  type: types.literal(FeedItemType.ActivityCreated),
  activity: openReference(ActivityModel),
})

/**
 * The one row that owns its entity. There is no store for announcements, so a refresh that
 * replaces the rows replaces them too.
 */
const AnnouncementFeedItemModel = BaseFeedItemModel.named("AnnouncementFeedItem").props({
  type: types.literal(FeedItemType.Announcement),
  announcement: AnnouncementModel,
})

const CompanyAdFeedItemModel = BaseFeedItemModel.named("CompanyAdFeedItem").props({
  type: types.literal(FeedItemType.CompanyAd),
  companyAd: openReference(CompanyAdModel),
})

const CompanyPromotionFeedItemModel = BaseFeedItemModel.named("CompanyPromotionFeedItem").props({
  type: types.literal(FeedItemType.CompanyPromotion),
  company: openReference(CompanyModel),
})

/**
 * Requested only when the flag OFFERS_APP_1 is on. With PLG_OFFER on, rows of hidden offers are
 * taken out before they get here.
 */
const OfferPublishedFeedItemModel = BaseFeedItemModel.named("OfferPublishedFeedItem").props({
  type: types.literal(FeedItemType.OfferPublished),
  offer: openReference(OfferModel),
})

const JobPublishedFeedItemModel = BaseFeedItemModel.named("JobPublishedFeedItem").props({
  type: types.literal(FeedItemType.JobPublished),
  job: openReference(JobModel),
})

/**
 * Requested only when the flag POST_CREATED is on.
 */
const PostCreatedFeedItemModel = BaseFeedItemModel.named("PostCreatedFeedItem").props({
  type: types.literal(FeedItemType.PostCreated),
  post: openReference(PostModel),
})

/**
 * The feed puts the next survey below a row of this kind, if there is one to show.
 */
const CompanyAdCarouselModuleModel = BaseFeedItemModel.named("CompanyAdCarouselModule").props({
  type: types.literal(FeedItemType.CompanyAdCarousel),
  companyAds: types.array(openReference(CompanyAdModel)),
})

const DepartmentCarouselModuleModel = BaseFeedItemModel.named("DepartmentCarouselModule").props({
  type: types.literal(FeedItemType.DepartmentCarousel),
  departments: types.array(openReference(DepartmentModel)),
})

const JobCarouselModuleModel = BaseFeedItemModel.named("JobCarouselModule").props({
  type: types.literal(FeedItemType.JobCarousel),
  jobs: types.array(openReference(JobModel)),
})

/**
 * May hold no offers at all, since `withoutOffers` keeps a carousel whose cards are all hidden.
 */
const OfferCarouselModuleModel = BaseFeedItemModel.named("OfferCarouselModule").props({
  type: types.literal(FeedItemType.OfferCarousel),
  offers: types.array(openReference(OfferModel)),
})

/** Where the next survey stands. The server knows nothing of it. */
export const UserSurveyModuleModel = BaseFeedItemModel.named("UserSurveyModule").props({
  type: types.literal(FeedItemType.UserSurvey),
})

/** A row of the home feed. It refers to what it shows, so that a card always has the latest of it. */
export const FeedItemModel = types.union(
  types.union(
    ActivityCreatedFeedItemModel,
    AnnouncementFeedItemModel,
    CompanyAdFeedItemModel,
    CompanyPromotionFeedItemModel,
    OfferPublishedFeedItemModel,
    JobPublishedFeedItemModel,
    PostCreatedFeedItemModel,
  ),
  types.union(
    CompanyAdCarouselModuleModel,
    DepartmentCarouselModuleModel,
    JobCarouselModuleModel,
    OfferCarouselModuleModel,
    UserSurveyModuleModel,
  ),
)

/**
 * A union of the row instances, so code must check the kind before it reads a field such as
 * `offer`.
 */
export type FeedItem = Instance<typeof FeedItemModel>

/**
 * Most row models above aren't exported, so these guards stand in for them elsewhere. Each takes
 * its kind from the model it is given.
 */
export const isActivityCreatedFeedItem = modelAsserter(ActivityCreatedFeedItemModel)
/**
 * The feed asks this before it reads `shouldHide`, which other rows lack.
 */
export const isAnnouncementFeedItem = modelAsserter(AnnouncementFeedItemModel)
export const isCompanyAdFeedItem = modelAsserter(CompanyAdFeedItemModel)
export const isCompanyPromotionFeedItem = modelAsserter(CompanyPromotionFeedItemModel)
export const isOfferPublishedFeedItem = modelAsserter(OfferPublishedFeedItemModel)
export const isJobPublishedFeedItem = modelAsserter(JobPublishedFeedItemModel)
export const isPostCreatedFeedItem = modelAsserter(PostCreatedFeedItemModel)
/**
 * Decides below which rows the next survey goes.
 */
export const isCompanyAdCarouselModule = modelAsserter(CompanyAdCarouselModuleModel)
export const isDepartmentCarouselModule = modelAsserter(DepartmentCarouselModuleModel)
export const isJobCarouselModule = modelAsserter(JobCarouselModuleModel)
export const isOfferCarouselModule = modelAsserter(OfferCarouselModuleModel)
/**
 * Survey rows share the key "user_survey", so this tells what a row is, not which of several it
 * is.
 */
export const isUserSurveyModule = modelAsserter(UserSurveyModuleModel)
