/*
 * Holds one ad as the server describes it and derives from its fields what the screens and the
 * event records need. The plain fields form a model of their own; views, the recording helper and
 * setSelf are then chained onto it. The records draw on loggermeta, so that view has to come
 * before withRecords in the chain.
 */
import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { COMPANY_AD_PLACEMENTS } from "@/services/api/company-ad/companyAdPlacements"
import { BoosterKey } from "@/theme/wellKnownKeys"
import { getRedirectUrl } from "@/utils/getRedirectUrl"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { modelAsserter } from "../helpers/modelAsserter"
import { withRecords } from "../helpers/withRecords"
import { ImageSourceModel } from "../value/ImageSourceModel"
import { getCompanyAdLoggermeta } from "./getCompanyAdLoggermeta"

/**
 * The snapshot type is taken from these fields alone. getCompanyAdLoggermeta accepts that type and
 * is called by a view further down, so taking it from the finished model would make the model's
 * type depend on itself.
 */
const CompanyAdFieldsModel = types.model("CompanyAd", {
  key: types.identifier,
  bannerImage: ImageSourceModel,
  placement: types.enumeration("CompanyAdPlacement", [...COMPANY_AD_PLACEMENTS]),
  title: types.string,
  /** Without one, the ad leads to the company's profile. */
  url: types.maybeNull(types.string),
  company: types.model("CompanyAdCompany", {
    key: types.string,
    name: types.string,
    logo: ImageSourceModel,
  }),
})

export type CompanyAdSnapshot = SnapshotIn<typeof CompanyAdFieldsModel>

/** A place that a company has paid for. Also called a booster. */
export const CompanyAdModel = CompanyAdFieldsModel.views((self) => ({
  // Null for an empty url as well as for a missing one, so "" never reaches getRedirectUrl.
  get redirectUrl(): string | null {
    return self.url ? getRedirectUrl(self.url) : null
  },
  /** The insurance partner's own campaign. */
  get isBrovantaBooster(): boolean {
    return Object.values<string>(BoosterKey).includes(self.key)
  },
  get loggermeta() {
    return getCompanyAdLoggermeta(self)
  },
}))
  .extend(
    withRecords((self) => ({
      target: "bst",
      entities: { rootCompanyKeys: [self.company.key], companyAdKey: self.key },
      metadata: self.loggermeta,
    })),
  )
  .actions((self) => ({
    setSelf(snapshot: CompanyAdSnapshot) {
      applyCheckedSnapshot(self, snapshot)
    },
  }))

export interface CompanyAd extends Instance<typeof CompanyAdModel> {}

export const isCompanyAd = modelAsserter(CompanyAdModel)
