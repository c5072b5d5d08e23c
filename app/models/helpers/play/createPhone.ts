/*
 * Plays the app's life on a phone as a series of runs, each with an environment and a root store
 * of its own. Requests pass through the run's wrapper around `send`, which falls silent once the
 * run is over. A restart carries over the saved state and whatever the identity provider still
 * holds.
 */
import { appRun } from "@/platform/appRun/appRun"
import { identityProvider } from "@/platform/identity/identityProvider"
import { generateUid } from "@/utils/generateUid"
import { Time } from "@/utils/Time"

import { Environment } from "../Environment"
import { restoreState } from "../../root-store/restoreState"
import type { RootStore } from "../../root-store/RootStore"
import { RootStoreModel } from "../../root-store/RootStoreModel"
import { savedState } from "../../root-store/saveState"
import { pass } from "./clock"
import { connectApi } from "./connectApi"
import type { Send } from "./carry"

const never = () => new Promise<never>(() => {})

/** From one start of the app to its end. What it has sent by then arrives, but nobody hears the answers. */
const startRun = (send: Send, heard: string[], saved?: unknown) => {
  const run = { isOver: false }
  const sendWhileRunning: Send = async (request) => {
    if (run.isOver) return never()
    // A failure after the end stays unheard as well: a rejection would still set off the old
    // stores' error handling.
    const reply = await send(request).catch((error) => (run.isOver ? never() : Promise.reject(error)))
    if (run.isOver) return never()
    heard.push(reply.body)
    return reply
  }

  appRun.id = generateUid()
  const environment = new Environment()
  connectApi(environment.api, sendWhileRunning)
  const rootStore: RootStore = RootStoreModel.create(restoreState(saved), environment)
  const user = identityProvider.currentUser()
  if (user) rootStore.authService.setUser(user)
  else rootStore.authService.setAuthStatus("UNAUTHENTICATED")
  return { rootStore, run, send: sendWhileRunning }
}

/** A phone with the app, without its screens. */
export const createPhone = (send: Send) => {
  // Shared by all runs, so that a key heard before a restart still counts.
  const heard: string[] = []
  const phone = {
    ...startRun(send, heard),
    /** Whether the app has got the key of a reservation. */
    hasHeardOf: (cartKey: string) => heard.some((body) => body.includes(cartKey)),
    restart() {
      // The round trip through JSON leaves the new run nothing in common with the old stores.
      const saved: unknown = JSON.parse(JSON.stringify(savedState(phone.rootStore)))
      // Has to come before the assignment, after which `phone.run` is the new run's.
      phone.run.isOver = true
      Object.assign(phone, startRun(send, heard, saved))
    },
    async signIn(email: string) {
      await phone.rootStore.authService.signIn({ email, password: "kivo-sample" })
    },
    async signOut() {
      const { authService, signOutReset } = phone.rootStore
      // Not awaited, because the loop has to let time go by meanwhile, a quarter of a second at a
      // time.
      void authService.signOut()
      while (identityProvider.currentUser()) await pass(Time.SECOND / 4)
      authService.setAuthStatus("UNAUTHENTICATED")
      signOutReset()
    },
  }
  return phone
}

export type Phone = ReturnType<typeof createPhone>
