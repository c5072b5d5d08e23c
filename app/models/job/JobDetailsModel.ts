import dayjs from "dayjs"
import { types } from "mobx-state-tree"

import type { Company } from "../company/CompanyModel"
import { withRootStore } from "../helpers/withRootStore"
import { ContactDetailsModel } from "../value/ContactDetailsModel"

/** What only the full record of a job has. */
export const JobDetailsModel = types
  .model("JobDetails", {
    companyKey: types.string,
    contactDetails: ContactDetailsModel,
    description: types.string,
    /** The last day to apply. */
    endDate: types.Date,
    /** The ad on the company's own site. */
    originalJobUrl: types.maybeNull(types.string),
    qualifications: types.maybeNull(types.array(types.string)),
  })
  .extend(withRootStore)
  .views((self) => ({
    /** There once it has been loaded. */
    get company(): Company | undefined {
      return self.rootStore.companyStore.companyByKey(self.companyKey)
    },
    get formattedLastApplicationDate(): string {
      return dayjs(self.endDate).format("D MMMM YYYY")
    },
  }))
