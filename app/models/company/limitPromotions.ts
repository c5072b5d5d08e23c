import { shuffle } from "@/utils/shuffle"

import type { CompanySnapshot } from "./CompanyModel"

const MOST_BOOSTED_COMPANIES = 3

/**
 * Leaves so many companies promoted that the feed has three at most. `boostedCount` is how many the feed has been
 * offered so far. Which ones stay is left to chance, so that each company gets its turn.
 */
export const limitPromotions = (
  companies: readonly CompanySnapshot[],
  boostedKeys: ReadonlySet<string>,
  boostedCount: number,
) => {
  const room = MOST_BOOSTED_COMPANIES - boostedCount
  const demote = (company: CompanySnapshot) => ({ ...company, isPromoted: false })
  if (room <= 0) return { companies: companies.map(demote), boostedCount }

  const candidates = companies.filter(
    ({ key, isPromoted, feedIndex }) => isPromoted && feedIndex && !boostedKeys.has(key),
  )
  const surplus = new Set(shuffle(candidates).slice(room))
  return {
    companies: companies.map((company) => (surplus.has(company) ? demote(company) : company)),
    boostedCount: boostedCount + candidates.length,
  }
}
