/** Keys of what each user follows or has saved, by the user's key. */
export type KeysByUser = Map<string, Set<string>>

/**
 * Hands out the stored set itself, not a copy: adding or deleting a key in it changes what the
 * user follows. A user without an entry gets an empty set that is stored at once, so that a first
 * follow isn't lost.
 */
export const keysOf = (keysByUser: KeysByUser, userKey: string): Set<string> => {
  const keys = keysByUser.get(userKey) ?? new Set<string>()
  keysByUser.set(userKey, keys)
  return keys
}

/** Followed departments. */
export const createFollows = (): KeysByUser =>
  new Map([
    ["user-ada", new Set(["datasektionen-fyris", "fyris-spexet", "klubb-kajplats", "fyris-akademiska-kor"])],
    ["user-otto", new Set(["fyris-spexet", "klubb-kajplats", "juridiska-foreningen-fyris"])],
    ["user-freja", new Set(["oresund-jazz"])],
  ])

/**
 * The map and its sets are new on each call, so changes to one don't reach the next.
 */
export const createSavedActivities = (): KeysByUser => new Map([["user-ada", new Set(["spex-premiere"])]])

export const createCompanyFollows = (): KeysByUser =>
  new Map([["user-ada", new Set(["nordljus-energi", "pixelverket"])]])

export const createSavedOffers = (): KeysByUser =>
  new Map([["user-ada", new Set(["talvenor-night-train", "angan-exam-breakfast"])]])

export const createSavedJobs = (): KeysByUser => new Map([["user-ada", new Set(["game-programmer"])]])
