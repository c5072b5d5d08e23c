/*
 * Holds the part of a department that comes with its full record: contact details are required,
 * while the other fields are null where the record lacks them.
 */
import { types } from "mobx-state-tree"

import { ContactDetailsModel } from "../value/ContactDetailsModel"
import { CurrencyModel } from "../value/CurrencyModel"
import { ImageSourceModel } from "../value/ImageSourceModel"

export const DepartmentDetailsModel = types.model("DepartmentDetails", {
  about: types.maybeNull(types.string),
  contactDetails: ContactDetailsModel,
  coverImage: types.maybeNull(ImageSourceModel),
  /** What the department sells in. */
  currency: types.maybeNull(CurrencyModel),
})
