import { lazy } from "react"

import { retried } from "@/utils/retried"

// Loading starts at once: the start gates take two seconds anyway.
const appMain = retried(() => import("./AppMain"))

/** `AppMain` with everything behind it: the stores' hooks, the navigators and the screens. */
export const LazyAppMain = lazy(() => appMain)
