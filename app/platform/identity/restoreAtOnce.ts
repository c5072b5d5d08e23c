import type { Auth, PopupRedirectResolver, User } from "firebase/auth"

import { crashReporter } from "../crashReporter/crashReporter"

/** How the library brings back the user it has kept. Its types keep that to themselves. */
type Internals = {
  initializeCurrentUser(resolver?: PopupRedirectResolver): Promise<void>
  reloadAndSetCurrentUserOrClear(user: User): Promise<void>
  directlySetCurrentUser(user: User | null): Promise<void>
}

const check = async (auth: Auth, user: User) => {
  try {
    // Signs users out who have been deleted or blocked, and tells of an address that was verified elsewhere.
    await user.reload()
  } catch (error) {
    crashReporter.breadcrumb(`The kept user couldn't be checked: ${String(error)}`)
    const isRefused = (error as { code?: string }).code === "auth/invalid-user-token"
    if (isRefused && auth.currentUser === user) await auth.signOut()
  }
}

/**
 * The library asks the server about the user that it has kept before it reports them: with a silent server that
 * takes half a minute, on phones a whole one. This way they are reported at once, and checked meanwhile.
 */
export const restoreAtOnce = (auth: Auth) => {
  const internals = auth as unknown as Internals
  const initialize = internals.initializeCurrentUser.bind(auth)
  internals.initializeCurrentUser = async (resolver) => {
    try {
      await initialize(resolver)
    } catch (error) {
      // What is kept of the user is damaged. Without this, nobody would ever hear that they have to sign in again.
      crashReporter.reportError(error, "The kept user can't be read")
      await internals.directlySetCurrentUser(null)
    }
  }
  internals.reloadAndSetCurrentUserOrClear = async (user) => {
    await internals.directlySetCurrentUser(user)
    void check(auth, user)
  }
  return auth
}
