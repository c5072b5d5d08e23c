import { types } from "mobx-state-tree"

import { ContactDetailsModel } from "../shared/ContactDetailsModel"
import { CurrencyModel } from "../shared/CurrencyModel"
import { ImageSourceModel } from "../shared/ImageSourceModel"

export const DepartmentDetailsModel = types.model("DepartmentDetails", {
  about: types.maybeNull(types.string),
  contactDetails: ContactDetailsModel,
  coverImage: types.maybeNull(ImageSourceModel),
  /** What the department sells in. */
  currency: types.maybeNull(CurrencyModel),
})
