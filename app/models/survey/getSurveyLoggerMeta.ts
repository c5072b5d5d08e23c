/*
 * Picks the survey fields that log entries carry. The date becomes milliseconds, or null while the
 * status has never changed.
 */
import type { UserSurveyStatus } from "../account/UserSurveyStatusModel"

type Survey = {
  key: string
  index: number
  status: UserSurveyStatus
  statusChangeDate: Date | undefined
  type: string
}

/** What analytics keep of a survey. */
export const getSurveyLoggerMeta = ({ key, index, status, statusChangeDate, type }: Survey) => ({
  key,
  index,
  status,
  status_change_date: statusChangeDate?.getTime() ?? null,
  type,
})
