import { lazy } from "react"

import { retried } from "@/utils/retried"

let appMain: Promise<typeof import("./AppMain")> | undefined

/** Loads the app behind the start gates. They take two seconds anyway, so this can begin with the start. */
export const loadAppMain = () => (appMain ??= retried(() => import("./AppMain")))

/** `AppMain` with everything behind it: the stores' hooks, the navigators and the screens. */
export const LazyAppMain = lazy(loadAppMain)
