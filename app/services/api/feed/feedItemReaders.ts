/*
 * Holds a table from feed item type to the function that reads that type's data. feedReducer looks
 * a function up by the item's type and hands it the raw data; the function maps the entities and
 * returns them in lists, beside a feedItem that refers to them by key. Announcements are the
 * exception: they sit in the item itself. The list names are a contract with feedReducer, which
 * collects by exactly these names, so a list under another name would be lost.
 */
import { type PartialActivityDto, partialActivityMapper } from "../activity/partialActivityMapper"
import { type CompanyAdDto, companyAdMapper } from "../company-ad/companyAdMapper"
import type { PartialCompanyDtoV2 } from "../company/CompanyDto"
import { partialCompanyV2Mapper } from "../company/companyMapper"
import { extractOfficeLocations } from "../company/extractOfficeLocations"
import { type PartialDepartmentDto, partialDepartmentMapper } from "../department/partialDepartmentMapper"
import { fileMapper } from "../file/fileMapper"
import type { PartialJobDto } from "../job/JobDto"
import { jobListMapper } from "../job/jobListMapper"
import { partialJobMapper } from "../job/jobMapper"
import { listMapper } from "../listMapper"
import type { PartialOfferDto } from "../offer/OfferDto"
import { offerListMapper, offerReferencesMapper } from "../offer/offerListMapper"
import { partialOfferMapper } from "../offer/offerMapper"
import { partialPostMapper, type PostDto } from "../post/partialPostMapper"
import { requiredText } from "../requiredText"
import { type AnnouncementDto, announcementMapper } from "./announcementMapper"
import { FeedItemType } from "./FeedItemType"

/**
 * Is given the mapped entities, not the raw data, so a record that the list mapper dropped leaves
 * no key without an entity.
 */
const keysOf = (entities: readonly { key: string }[]) => entities.map(({ key }) => key)

/** What type of item an entity came in, and which entity it is. */
const itemOf = <Type extends FeedItemType>(type: Type, entityKey: string) => ({
  key: type + requiredText(entityKey, "entityKey"),
  type,
})

/** How the data of each type of item becomes the item and the entities that it refers to; `null` leaves it out. */
export const feedItemReaders = {
  [FeedItemType.ActivityCreated]: (dto: PartialActivityDto) => {
    const activity = partialActivityMapper("feed")(dto)
    // An activity with the key "a1" gives the item key "activity_createda1"; the type in front
    // keeps it apart from items of other types with the same entity key.
    const feedItem = { ...itemOf(FeedItemType.ActivityCreated, activity.key), activity: activity.key }
    return { feedItem, activities: [activity] }
  },
  [FeedItemType.Announcement]: (dto: AnnouncementDto) => {
    const announcement = announcementMapper(dto)
    return { feedItem: { ...itemOf(FeedItemType.Announcement, announcement.key), announcement } }
  },
  [FeedItemType.CompanyAd]: (dto: CompanyAdDto) => {
    // The argument ends up as the ad's placement, which tells this ad from one in a carousel.
    const companyAd = companyAdMapper("feed")(dto)
    const feedItem = { ...itemOf(FeedItemType.CompanyAd, companyAd.key), companyAd: companyAd.key }
    return { feedItem, companyAds: [companyAd] }
  },
  /** There is nothing to promote of a company without a profile. */
  [FeedItemType.CompanyPromotion]: (dto: PartialCompanyDtoV2) => {
    // Null instead of an error: feedReducer then drops the item without a report.
    if (!dto.companyProfile) return null
    const company = partialCompanyV2Mapper(dto)
    const feedItem = { ...itemOf(FeedItemType.CompanyPromotion, company.key), company: company.key }
    return { feedItem, companies: [company], officeLocations: extractOfficeLocations([dto]) }
  },
  [FeedItemType.OfferPublished]: (dto: PartialOfferDto) => {
    const offer = partialOfferMapper()(dto)
    const feedItem = { ...itemOf(FeedItemType.OfferPublished, offer.key), offer: offer.key }
    // The offer mapper says locations where feedReducer expects officeLocations; the other
    // references are passed on under the names they came with.
    const { locations, ...owners } = offerReferencesMapper([dto])
    return { feedItem, offers: [offer], ...owners, officeLocations: locations }
  },
  [FeedItemType.JobPublished]: (dto: PartialJobDto) => {
    const job = partialJobMapper()(dto)
    const feedItem = { ...itemOf(FeedItemType.JobPublished, job.key), job: job.key }
    return { feedItem, jobs: [job], officeLocations: extractOfficeLocations([dto]) }
  },
  [FeedItemType.PostCreated]: (dto: PostDto) => {
    const post = partialPostMapper(dto)
    const feedItem = { ...itemOf(FeedItemType.PostCreated, post.key), post: post.key }
    // Missing or null files mean a post without pictures; a picture that can't be mapped is
    // reported and left out, and the post stays.
    return { feedItem, posts: [post], files: listMapper(fileMapper, dto.files ?? []) }
  },
  [FeedItemType.CompanyAdCarousel]: (dtos: CompanyAdDto[]) => {
    // A carousel has no entity of its own, so its type alone is the key; two carousels of one type
    // get equal keys.
    const type = FeedItemType.CompanyAdCarousel
    const companyAds = listMapper(companyAdMapper("carousel"), dtos)
    return { feedItem: { key: type, type, companyAds: keysOf(companyAds) }, companyAds }
  },
  [FeedItemType.DepartmentCarousel]: (dtos: PartialDepartmentDto[]) => {
    const type = FeedItemType.DepartmentCarousel
    const departments = listMapper(partialDepartmentMapper, dtos)
    return { feedItem: { key: type, type, departments: keysOf(departments) }, departments }
  },
  [FeedItemType.JobCarousel]: (dtos: PartialJobDto[]) => {
    const type = FeedItemType.JobCarousel
    const { jobs, officeLocations } = jobListMapper(dtos)
    return { feedItem: { key: type, type, jobs: keysOf(jobs) }, jobs, officeLocations }
  },
  [FeedItemType.OfferCarousel]: (dtos: PartialOfferDto[]) => {
    const type = FeedItemType.OfferCarousel
    const { offers, locations, ...owners } = offerListMapper(dtos)
    return {
      feedItem: { key: type, type, offers: keysOf(offers) },
      offers,
      ...owners,
      officeLocations: locations,
    }
  },
}
