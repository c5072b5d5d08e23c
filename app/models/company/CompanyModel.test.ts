/*
 * Sends company records through the real mappers into a small tree and checks what the company and
 * its profile make of them. createRoot builds that tree with the stores that companies look things
 * up in; receive brings a list record and receiveFull a complete one. Several tests then read the
 * same company after a further record, to see what was merged, kept or reset.
 */
import { types } from "mobx-state-tree"

import { subjectAreaCategoryMapper } from "@/services/api/categories/subjectAreaCategoryMapper"
import type { CompanyDtoV2 } from "@/services/api/company/CompanyDto"
import {
  baseCompanyDto,
  companyDto,
  companyProfileDto,
  officeDto,
} from "@/services/api/company/companyDto.fixture"
import { companyV2Mapper, partialCompanyMapper } from "@/services/api/company/companyMapper"
import { extractOfficeLocations } from "@/services/api/company/extractOfficeLocations"
import { CompanyKey } from "@/theme/wellKnownKeys"

import { IndustryStoreModel } from "../career-filter/IndustryStoreModel"
import { PerkStoreModel } from "../career-filter/PerkStoreModel"
import { addToMap } from "../helpers/addToMap"
import { UserLocationModel } from "../settings/UserLocationModel"
import { SubjectAreaStoreModel } from "../zyr-node/SubjectAreaStoreModel"
import { CompanyModel, isFullCompany } from "./CompanyModel"
import { OfficeLocationStoreModel } from "./OfficeLocationStoreModel"

const lunch = { key: "lunch", category: "Life", emoji: "🥗", name: "Free lunch" }

/** The catalogue names one of its subject areas under two headings. */
const subjectAreaCategories = Object.fromEntries(
  ["arts", "crafts"].map((name) => [
    name,
    subjectAreaCategoryMapper({
      subjectAreaCategoryKey: name,
      name,
      subjectAreas: [{ subjectAreaKey: "design", name: "Design" }],
    }),
  ]),
)

/**
 * Companies and the stores they refer to share one root, since references resolve only within
 * their own tree.
 */
const createRoot = () =>
  types
    .model({
      companies: types.map(CompanyModel),
      industryStore: IndustryStoreModel,
      perkStore: PerkStoreModel,
      subjectAreaStore: SubjectAreaStoreModel,
      officeLocationStore: OfficeLocationStoreModel,
      userLocation: UserLocationModel,
    })
    .actions((self) => ({
      receive(dto: ReturnType<typeof companyDto>, feedStart?: number) {
        // Offices go in first, so that the company's references to them resolve.
        self.officeLocationStore.addOfficeLocations(extractOfficeLocations([dto]))
        // The dto counts as the first of its page, index 0, so a feedStart of 4 gives feedIndex 4.
        // Without a feedStart, a company that is already held keeps its place in the feed.
        addToMap(self.companies, partialCompanyMapper(feedStart)(dto, 0))
      },
      receiveFull(dto: CompanyDtoV2) {
        addToMap(self.companies, companyV2Mapper(dto))
      },
    }))
    .create({
      industryStore: {},
      perkStore: { perks: { lunch } },
      subjectAreaStore: { subjectAreaCategories },
      officeLocationStore: {},
      userLocation: {},
    })

const fullDto = (companyKey: string): CompanyDtoV2 => ({
  ...baseCompanyDto(companyKey),
  name: "New name",
  isFollowing: true,
  tags: ["money"],
  companyProfile: {
    ...companyProfileDto(companyKey, { officeLocations: [officeDto("lane")] }),
    about: "All of it",
    funFacts: null,
    subjectAreaKeys: ["unknown", "design"],
    videoUrl: null,
  },
})

test("neither a full record nor a later list takes away what the other has told", () => {
  const root = createRoot()
  root.receive(companyDto("bank", { isPromoted: true, officeLocations: [officeDto("quay")] }), 4)
  const bank = root.companies.get("bank")!
  root.receiveFull(fullDto("bank"))
  root.receive(companyDto("bank", { officeLocations: [officeDto("lane")] }))

  expect(isFullCompany(bank)).toBe(true)
  // The place in the feed and the promotion survive from the first list record, and the tags from
  // the full one.
  expect(bank).toMatchObject({
    feedIndex: 4,
    isPromoted: true,
    following: false,
    details: { tags: ["money"] },
  })
  expect(bank.profile?.locationList?.map(({ key }) => key)).toEqual(["quay", "lane"])
  // The list resolves keys: "unknown" finds nothing and drops out, and "design" appears once
  // although two headings hold it. The logged metadata below keeps both raw keys.
  expect(bank.profile?.subjectAreaList.map(({ name }) => name)).toEqual(["Design"])
  expect(bank.loggermeta).toMatchObject({
    company_is_filtered: true,
    company_subject_areas: ["unknown", "design"],
  })
})

test("a perk that the catalogue lacks is left out", () => {
  const root = createRoot()
  // The store knows only "lunch", so "yacht" must be missing from the list and the count alike,
  // although it comes first.
  const perks = ["yacht", "lunch"].map((perkKey, index) => ({ perkKey, index, description: "" }))
  root.receive(companyDto("bank", { perks }))
  const profile = root.companies.get("bank")!.profile!

  expect(profile.topPerks.map(({ name }) => name)).toEqual(["Free lunch"])
  expect(profile.perkCount).toBe(1)
})

test("the closest office comes first, and a single one isn't called closest", () => {
  const root = createRoot()
  const offices = [officeDto("far", 9), officeDto("near", 2), officeDto("twin", -2), officeDto("annex", 2)]
  root.receive(companyDto("chain", { officeLocations: offices }))
  root.receive(companyDto("shop", { officeLocations: offices.slice(0, 1) }))
  const chain = root.companies.get("chain")!.profile!
  const shop = root.companies.get("shop")!.profile!
  const order = () => chain.sortedLocations?.map(({ key }) => key)

  expect(order()).toEqual(["far", "near", "twin", "annex"])
  root.userLocation.setCoordinates({ latitude: 0, longitude: 0 })
  expect(chain.closestLocation?.key).toBe("near")
  // With the user at 0, near and annex (both 2) lead. The others keep the order in which they
  // came: far at 9 still stands before twin at -2, so this isn't a plain sort by distance.
  expect(order()).toEqual(["near", "annex", "far", "twin"])
  expect(shop.closestLocation).toBeNull()
  expect(shop.sortedLocations).toHaveLength(1)
})

test("a partner's easter egg hides again with each new record", () => {
  const root = createRoot()
  const egg = companyDto(CompanyKey.Talvenor)
  root.receive(egg)
  const profile = root.companies.get(CompanyKey.Talvenor)!.profile!
  profile.setEasterEggStatus("found")
  // The profile was taken before this call and is read after it: a record updates the held company
  // in place, and even the same record resets the status.
  root.receive(egg)

  expect(profile.easterEggStatus).toBe("hidden")
})
