import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { EmployeeCountModel } from "../career-filter/EmployeeCountModel"
import { IndustryModel } from "../career-filter/IndustryModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { modelAsserter } from "../helpers/modelAsserter"
import { openReference } from "../helpers/openReference"
import { withRecords } from "../helpers/withRecords"
import { ContactDetailsModel } from "../value/ContactDetailsModel"
import { ImageSourceModel } from "../value/ImageSourceModel"
import {
  type CompanyProfile,
  CompanyProfileModel,
  type FullCompanyProfile,
  isFullCompanyProfile,
} from "./CompanyProfileModel"
import { getCompanyLoggerMetadata } from "./getCompanyLoggerMetadata"
import { mergeCompany } from "./mergeCompany"

const CompanyFieldsModel = types.model("Company", {
  key: types.identifier,
  logo: ImageSourceModel,
  name: types.string,
  industry: openReference(IndustryModel),
  employeeCount: EmployeeCountModel,
  /** The user follows the company. */
  following: types.boolean,
  /** The company has paid for a place at the top of the career feed. */
  isPromoted: types.boolean,
  /** The user shares their profile with the company. */
  isConnected: types.boolean,
  profile: types.maybeNull(CompanyProfileModel),
  /** There once the full record has been loaded. */
  details: types.maybe(
    types.model("CompanyDetails", {
      contactDetails: types.maybeNull(ContactDetailsModel),
      tags: types.maybeNull(types.array(types.string)),
    }),
  ),
  /** The place in the career feed, from 1. Companies that aren't in it have 0. */
  feedIndex: 0,
})

export type CompanySnapshot = SnapshotIn<typeof CompanyFieldsModel>

export const CompanyModel = CompanyFieldsModel.views((self) => ({
  get loggermeta() {
    return getCompanyLoggerMetadata(getSnapshot<CompanySnapshot>(self))
  },
  get defaultMainRecordTarget() {
    return self.profile ? "comp_prf" : "comp"
  },
}))
  .extend(
    withRecords((self) => ({
      target: self.defaultMainRecordTarget,
      entities: { rootCompanyKeys: [self.key], companyProfileKey: self.profile?.key },
      metadata: self.loggermeta,
    })),
  )
  .actions((self) => ({
    /** Takes over a newer record. What it leaves out stays. */
    setSelf(snapshot: CompanySnapshot) {
      applyCheckedSnapshot(self, mergeCompany(getSnapshot<CompanySnapshot>(self), snapshot))
    },
  }))

export interface Company extends Instance<typeof CompanyModel> {}
export type CompanyWithProfile = Company & { profile: CompanyProfile }
export type FullCompany = Company & { profile: FullCompanyProfile }

export const isCompany = modelAsserter(CompanyModel)

export const isCompanyWithProfile = (value: unknown): value is CompanyWithProfile =>
  isCompany(value) && value.profile !== null

export const isFullCompany = (value: unknown): value is FullCompany =>
  isCompany(value) && isFullCompanyProfile(value.profile)
