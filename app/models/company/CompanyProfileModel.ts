/*
 * Holds a company's profile and derives from it the lists that are shown. The fields keep
 * references and keys; the views resolve them through the office and subject area stores of the
 * root store, so the lists follow those stores as they fill. Later views build on earlier ones:
 * the offices and the user's position give the closest office, which goes to the front before the
 * list is cut to its top entries. A profile without offices gives null all along that path, not an
 * empty list.
 */
import { type Instance, isValidReference, type SnapshotIn, types } from "mobx-state-tree"

import { EmploymentTypeModel } from "../career-filter/EmploymentTypeModel"
import { modelAsserter } from "../helpers/modelAsserter"
import { withRootStore } from "../helpers/withRootStore"
import { EasterEggStatusModel } from "../ui/EasterEggStatusModel"
import { ImageSourceModel } from "../value/ImageSourceModel"
import type { SubjectArea } from "../zyr-node/SubjectAreaModel"
import { getClosestLocation } from "./getClosestLocation"
import type { OfficeLocation } from "./OfficeLocationModel"
import { OfficeReferencesModel } from "./OfficeReferencesModel"
import { type PerkDescription, PerkDescriptionModel } from "./PerkDescriptionModel"
import { putClosestFirst } from "./putClosestFirst"

/** How many perks show before the others are only counted. */
export const TOP_PERK_COUNT = 5
/**
 * Applied after sorting, so the closest office is among those that remain.
 */
export const TOP_COMPANY_LOCATION_COUNT = 3

const CompanyProfileFieldsModel = types.model("CompanyProfile", {
  key: types.identifier,
  coverImage: ImageSourceModel,
  email: types.string,
  employmentTypes: types.array(EmploymentTypeModel),
  locations: types.maybeNull(OfficeReferencesModel),
  oneliner: types.string,
  /** As the server sent them. `perkList` leaves out those that the catalogue lacks. */
  perks: types.array(PerkDescriptionModel),
  websiteUrl: types.string,
  /** There once the full record has been loaded. */
  details: types.maybe(
    types.model("CompanyProfileDetails", {
      about: types.string,
      funFacts: types.maybeNull(types.array(types.string)),
      /** Keys, since the catalogue may name an area under several headings. */
      subjectAreas: types.array(types.string),
      videoUrl: types.maybeNull(types.string),
    }),
  ),
  easterEggStatus: EasterEggStatusModel,
})

export type CompanyProfileSnapshot = SnapshotIn<typeof CompanyProfileFieldsModel>

export const CompanyProfileModel = CompanyProfileFieldsModel.extend(withRootStore)
  .views((self) => ({
    // Null when the profile has no offices. Otherwise it holds those that the office store has so
    // far, and grows as more arrive.
    get locationList(): OfficeLocation[] | null {
      return self.locations && self.rootStore.officeLocationStore.officesOf(self.locations)
    },
    // Looks only among this profile's own offices: the key of another company's office gives null
    // even if the store holds it.
    locationByKey(key: string): OfficeLocation | null {
      return self.rootStore.officeLocationStore.officeAmong(self.locations, key)
    },
    get employmentTypeCount(): number {
      return self.employmentTypes.length
    },
    get perkList(): PerkDescription[] {
      // In mobx-state-tree, reading a reference that can't be resolved throws, so the read goes
      // inside a function that `isValidReference` runs.
      return self.perks.filter((description) => isValidReference(() => description.perk))
    },
    get subjectAreaList(): SubjectArea[] {
      // Empty until the details have been loaded.
      return self.rootStore.subjectAreaStore.subjectAreasByKeys(self.details?.subjectAreas ?? [])
    },
  }))
  .views((self) => ({
    // Counts the perks that can be shown, not those that the server sent. Of 8 perks with 1
    // missing from the catalogue, 7 count and `topPerks` shows 5, which leaves 2.
    get perkCount(): number {
      return self.perkList.length
    },
    /** The named perk comes first. */
    perksWithSelection(perkName?: string): PerkDescription[] {
      const isSelected = ({ name }: PerkDescription) => name === perkName
      // Two passes keep the order within each part: A, B, C with B named gives B, A, C. A name
      // that matches none leaves the order as it was.
      return [...self.perkList.filter(isSelected), ...self.perkList.filter((perk) => !isSelected(perk))]
    },
    get topPerks(): PerkDescription[] {
      return self.perkList.slice(0, TOP_PERK_COUNT)
    },
    /** None for a company with a single office. */
    get closestLocation(): OfficeLocation | null {
      const { coordinates } = self.rootStore.userLocation
      const { locationList } = self
      // Also null while the user's position is unknown.
      if (!coordinates || !locationList || locationList.length < 2) return null
      return getClosestLocation(locationList, coordinates)
    },
  }))
  .views((self) => ({
    get sortedLocations(): OfficeLocation[] | null {
      const { closestLocation, locationList } = self
      // Without a closest office the list keeps its own order, so a single office is still shown.
      return closestLocation && locationList ? putClosestFirst(locationList, closestLocation) : locationList
    },
  }))
  .views((self) => ({
    get topLocations(): OfficeLocation[] | null {
      // Of five offices the first three remain; a shorter list is returned whole.
      return self.sortedLocations?.slice(0, TOP_COMPANY_LOCATION_COUNT) ?? null
    },
  }))
  .actions((self) => ({
    setEasterEggStatus(status: typeof self.easterEggStatus) {
      self.easterEggStatus = status
    },
  }))

export interface CompanyProfile extends Instance<typeof CompanyProfileModel> {}
export type FullCompanyProfile = CompanyProfile & { details: NonNullable<CompanyProfile["details"]> }

export const isCompanyProfile = modelAsserter(CompanyProfileModel)

/**
 * `details` is undefined until the full record is there, so its presence is the whole test.
 */
export const isFullCompanyProfile = (value: unknown): value is FullCompanyProfile =>
  isCompanyProfile(value) && Boolean(value.details)
