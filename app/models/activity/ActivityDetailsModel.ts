import { types } from "mobx-state-tree"

import { DepartmentModel } from "../department/DepartmentModel"
import { openReference } from "../helpers/openReference"
import { TicketTypeModel } from "../ticket/TicketTypeModel"
import { ContactDetailsModel } from "../value/ContactDetailsModel"
import { CurrencyModel } from "../value/CurrencyModel"
import { ActivityLocationModel } from "./ActivityLocationModel"
import { LinkModel } from "./LinkModel"
import { QuestionStoreModel } from "./QuestionStoreModel"

/** What only the full record of an activity has. Its departments go into their store first. */
export const ActivityDetailsModel = types.model("Activity", {
  cohosts: types.maybeNull(types.array(types.safeReference(DepartmentModel, { acceptsUndefined: false }))),
  contactDetails: ContactDetailsModel,
  departmentCurrency: types.maybeNull(CurrencyModel),
  host: openReference(DepartmentModel),
  links: types.maybeNull(types.array(LinkModel)),
  location: ActivityLocationModel,
  questionsActivated: types.boolean,
  questionStore: QuestionStoreModel,
  /** The app may tell how many tickets are left. */
  showAttendance: types.boolean,
  /** Nothing when the activity sells no tickets. */
  ticketTypesMap: types.maybeNull(types.map(TicketTypeModel)),
})
