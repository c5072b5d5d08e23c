import { isRecord } from "@/utils/isRecord"

import { fittingFields } from "../helpers/fittingFields"
import { AccountConfigModel, type AccountConfigSnapshot, SurveyStateModel } from "./AccountConfigModel"

/** What this version of the app can read of a configuration, with all of it as it came. */
export const toAccountConfigSnapshot = (received: Record<string, unknown>): AccountConfigSnapshot => {
  const { surveys } = received
  const known = isRecord(surveys)
    ? Object.fromEntries(Object.entries(surveys).filter(([, survey]) => SurveyStateModel.is(survey)))
    : {}
  return { ...fittingFields(AccountConfigModel, { ...received, surveys: known }), received }
}
