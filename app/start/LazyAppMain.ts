import { lazy } from "react"

import { retried } from "@/utils/retried"

let appMain: Promise<typeof import("./AppMain")> | undefined

/** Loads the app behind the start gates: while they wait for the server, it can be on its way. */
export const loadAppMain = () => (appMain ??= retried(() => import("./AppMain")))

/** `AppMain` with everything behind it: the stores' hooks, the navigators and the screens. */
export const LazyAppMain = lazy(loadAppMain)
