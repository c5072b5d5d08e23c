/*
 * Chooses what to draw for a feed item by its type. Items about a single entity become a card, and
 * those with several become a module that gets the whole list.
 */
import { observer } from "mobx-react-lite"
import {
  ActivityFeedCard,
  AnnouncementCard,
  CompanyBoosterCard,
  JobFeedCard,
  OfferFeedCard,
  PostFeedCard,
  SneakyBoosterFeedCard,
} from "@/components/ComponentsIndex"
import { type FeedItem, isCompanyWithProfile } from "@/models/ModelsIndex"
import {
  CareerAdsFeedModule,
  DepartmentFeedModule,
  JobFeedModule,
  NextSurveyCard,
  OfferFeedModule,
} from "@/modules/ModulesIndex"
import { isNotNull } from "@/utils/isNotNull"

/** The card of an item, or nothing if the store couldn't take what it is about. */
export const FeedRow = observer(({ item }: { item: FeedItem }) => {
  // The type also narrows the item, so each case sees just its own fields. A type without a case
  // would draw nothing.
  switch (item.type) {
    case "activity_created":
      // If the activity is missing, the missing value itself is returned, which React draws as
      // nothing. The other single entities below work alike.
      return item.activity && <ActivityFeedCard activity={item.activity} />
    case "announcement":
      return <AnnouncementCard announcement={item.announcement} />
    case "company_ad":
      return item.companyAd && <SneakyBoosterFeedCard companyAd={item.companyAd} />
    case "company_promotion":
      // This needs more than a company: the check also narrows it to one with a profile, which the
      // card requires.
      return isCompanyWithProfile(item.company) && <CompanyBoosterCard company={item.company} />
    case "offer_published":
      return item.offer && <OfferFeedCard offer={item.offer} />
    case "post_created":
      return item.post && <PostFeedCard post={item.post} />
    case "job_published":
      return item.job && <JobFeedCard job={item.job} />
    case "company_ad_carousel":
      // Missing entries are dropped one by one, so the rest still show. If none are left, the
      // module is drawn with an empty list. The context is the same word by which
      // useFeedImpressions looks up the ads' viewability.
      return <CareerAdsFeedModule companyAds={item.companyAds.filter(isNotNull)} context="feed" />
    case "department_carousel":
      return <DepartmentFeedModule departments={item.departments.filter(isNotNull)} />
    case "job_carousel":
      return <JobFeedModule jobs={item.jobs.filter(isNotNull)} />
    case "offer_carousel":
      return <OfferFeedModule offers={item.offers.filter(isNotNull)} />
    case "user_survey":
      // The item only marks the place, and the card gets nothing from it.
      return <NextSurveyCard />
  }
})
