import { generateUid } from "@/utils/generateUid"

import type { AppRun } from "./contract"

const id = generateUid()
const never = () => new Promise<void>(() => {})
const getLock = (run: string) => `kivo-run-${run}`

/** Browsers leave them out of pages that don't come over a secure connection. */
const locks = navigator.locks as LockManager | undefined

// The browser gives the lock back when the page goes, however it goes.
void locks?.request(getLock(id), never)

export const appRun: AppRun = {
  id,
  whenOver: async (other) => {
    if (locks) await locks.request(getLock(other), () => {})
    else await never()
  },
}
