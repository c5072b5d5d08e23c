import { browserLocalPersistence, indexedDBLocalPersistence, type Persistence } from "firebase/auth"

import { type Store, steadyPersistence } from "./steadyPersistence"

const storeOf = (persistence: Persistence) => steadyPersistence(persistence) as unknown as new () => Store

const EarlierStore = storeOf(indexedDBLocalPersistence)

/**
 * Keeps the user in local storage. Earlier versions of the app kept theirs in IndexedDB, which at times never answers in
 * WebKit: it is asked only until local storage has known a user.
 */
class BrowserStore extends storeOf(browserLocalPersistence) {
  private readonly earlier = new EarlierStore()
  private hasUser = false

  override async _get(key: string) {
    const isKnown = localStorage.getItem(key) !== null
    const user = isKnown ? await super._get(key) : await this.earlier._get(key)
    if (user) this.hasUser = true
    if (user && !isKnown) await super._set(key, user)
    return user
  }
  override _set(key: string, user: unknown) {
    this.hasUser = true
    return super._set(key, user)
  }
  /** The library also calls it where it has found nobody, maybe since IndexedDB didn't answer. */
  override async _remove(key: string) {
    if (!this.hasUser) return
    void this.earlier._remove(key)
    // Unlike nothing at all, this keeps an earlier user from coming back.
    await super._set(key, null)
    // A browser that takes no writes still removes.
    if (await super._get(key)) await super._remove(key)
  }
}

export const browserPersistence = BrowserStore as unknown as Persistence
