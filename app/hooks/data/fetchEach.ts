import type { RequestOutcome } from "@/models/helpers/status"

/** Fetches records for which the server has no common request. */
export const fetchEach =
  (fetchOne: (key: string) => Promise<RequestOutcome | undefined>) =>
  async (keys: readonly string[]): Promise<RequestOutcome> =>
    (await Promise.all(keys.map((key) => fetchOne(key)))).includes("error") ? "error" : "done"
