/*
 * Creates a company store with three companies: a common one, one with long texts and every perk,
 * and one with next to nothing. The store sits under one root with the industries, perks and
 * offices, so its models can find those beside them. Each company is written as a snapshot, added
 * to the store, and then read back as a node for the gallery to show.
 */
import { types } from "mobx-state-tree"
import { CompanyStoreModel, type CompanyWithProfile } from "@/models/ModelsIndex"
import { IndustryStoreModel } from "@/models/career-filter/IndustryStoreModel"
import { PerkStoreModel } from "@/models/career-filter/PerkStoreModel"
import type { CompanySnapshot } from "@/models/company/CompanyModel"
import { OfficeLocationStoreModel } from "@/models/company/OfficeLocationStoreModel"
import { UserLocationModel } from "@/models/settings/UserLocationModel"
import { imageOf } from "./comments"

/** Takes every request. */
const env = { api: { call: async () => ({ kind: "ok" }) } }

/**
 * The name is also the perk's key, in the perk store as well as in a company's profile, so
 * renaming one here changes both together.
 */
const perkNames = {
  "🥐": "Breakfast",
  "🏋️": "Gym",
  "🚲": "Bicycle",
  "🌴": "30 days off",
  "🏡": "Work from home",
  "🐕": "Dogs",
}
const perks = Object.entries(perkNames).map(([emoji, name]) => ({ key: name, emoji, name, category: "life" }))

/**
 * Only companyStore is taken out, but it stays attached to its root and through that to its
 * siblings. The single industry has the key "bank", which is the default of add.
 */
const { companyStore } = types
  .model({
    companyStore: CompanyStoreModel,
    industryStore: IndustryStoreModel,
    perkStore: PerkStoreModel,
    officeLocationStore: OfficeLocationStoreModel,
    userLocation: UserLocationModel,
    accountService: types.frozen<object>(),
  })
  .create(
    {
      companyStore: {},
      industryStore: { industries: { bank: { key: "bank", name: "Banking and insurance" } } },
      perkStore: { perks: Object.fromEntries(perks.map((perk) => [perk.key, perk])) },
      officeLocationStore: {},
      userLocation: {},
      accountService: {},
    },
    env,
  )

export const sampleCompanyStore = companyStore

type Profile = NonNullable<CompanySnapshot["profile"]>

/**
 * Changes and profile are merged at two levels. The profile's fields go over the default profile
 * one by one, while a profile inside changes would replace the whole of it, since changes is
 * spread last.
 */
const add = (name: string, index: number, changes: Partial<CompanySnapshot>, profile: Partial<Profile>) => {
  const company: CompanySnapshot = {
    key: name,
    name,
    logo: imageOf(index),
    industry: "bank",
    employeeCount: "11-50",
    following: false,
    isPromoted: false,
    isConnected: false,
    profile: {
      key: `${name}-profile`,
      coverImage: imageOf(index),
      email: "jobs@company.example",
      employmentTypes: ["fulltime"],
      oneliner: "We lend money to people with plans",
      perks: [],
      websiteUrl: "company.example",
      easterEggStatus: "hidden",
      ...profile,
    },
    ...changes,
  }
  companyStore.addCompanies([company], "gallery")
  // The name serves as the key, so it has to differ between companies for each to be found again.
  return companyStore.companyByKey(name) as CompanyWithProfile
}

/**
 * Takes the first perks in the order of perkNames: describe(2) gives Breakfast at index 0 and Gym
 * at index 1, and describe(6) gives all there are.
 */
const describe = (count: number) =>
  perks
    .slice(0, count)
    .map(({ key }, index) => ({ perk: key, index, description: `${key}: see perks.example.com` }))

export const companies = [
  add("Kvarnby Banken", 0, {}, { perks: describe(2) }),
  add(
    "The Association of Independent Northern Shipping Companies and Harbours",
    2,
    { isPromoted: true, isConnected: true, following: true },
    {
      employmentTypes: ["internship", "apprenticeship", "summer_job", "thesis", "parttime"],
      oneliner:
        "At sea in any weather,\nashore for coffee: we move what the north needs, and look for people who like both",
      perks: describe(6),
    },
  ),
  add("Sparse", 3, { industry: "unknown" }, { employmentTypes: [], oneliner: "", websiteUrl: "", email: "" }),
]
