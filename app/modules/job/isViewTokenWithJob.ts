import type { ViewToken } from "react-native"
import { isJob, type Job } from "@/models/job/JobModel"

/** Tells the rows of a list that show a job. */
export const isViewTokenWithJob = <Token extends Pick<ViewToken, "item">>(
  token: Token,
): token is Token & { item: Job } => isJob(token.item)
