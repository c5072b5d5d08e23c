import { isJob, type Job } from "@/models/ModelsIndex"

/** Tells the rows of a list that show a job. */
export const isViewTokenWithJob = <Token extends { item: unknown }>(
  token: Token,
): token is Token & { item: Job } => isJob(token.item)
