import type { Persistence } from "firebase/auth"

import { Time } from "@/utils/Time"
import { TimeLimitError, withTimeLimit } from "@/utils/withTimeLimit"

import { crashReporter } from "../crashReporter/crashReporter"

/** What the library asks of a store. Its types keep that to themselves. */
export type Store = {
  _isAvailable(): Promise<boolean>
  _get(key: string): Promise<unknown>
  _set(key: string, value: unknown): Promise<void>
  _remove(key: string): Promise<void>
}

const LIMIT = 5 * Time.SECOND

/**
 * A store that takes no writes, or never opens, keeps the library from reporting any user. Behind this it goes
 * on with the user in memory, until the app restarts.
 */
export const steadyPersistence = (persistence: Persistence): Persistence => {
  class SteadyStore extends (persistence as unknown as new () => Store) {
    private isStuck = false

    private async attempt<Result>(operation: () => Promise<Result>, fallback: Result): Promise<Result> {
      // It would be done as soon as the store opens, long after it was meant.
      if (this.isStuck) return fallback
      try {
        return await withTimeLimit(operation(), LIMIT)
      } catch (error) {
        this.isStuck = error instanceof TimeLimitError
        crashReporter.reportError(error, "The identity store fails")
        return fallback
      }
    }

    override _isAvailable() {
      return this.attempt(() => super._isAvailable(), false)
    }
    override _get(key: string) {
      return this.attempt<unknown>(() => super._get(key), null)
    }
    override _set(key: string, value: unknown) {
      return this.attempt(() => super._set(key, value), undefined)
    }
    override _remove(key: string) {
      return this.attempt(() => super._remove(key), undefined)
    }
  }
  return SteadyStore as unknown as Persistence
}
