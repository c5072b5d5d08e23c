import {
  addBreadcrumb,
  browserApiErrorsIntegration,
  captureException,
  captureMessage,
  createTransport,
  init,
  makeFetchTransport,
  setContext,
  setUser,
} from "@sentry/browser"
import { Fragment } from "react"

import { SENTRY_DSN } from "@/config/serviceKeys"

import type { CrashReporter } from "./contract"
import { createReports } from "./createReports"
import { maskBreadcrumb, maskReport } from "./maskReport"
import { recentBreadcrumbs, recentReports } from "./recentReports"

/** Without an address, reports are made all the same, and stay in the page. */
const keepInPage: typeof makeFetchTransport = (options) => createTransport(options, async () => ({}))
const NO_ADDRESS = "https://nobody@localhost/0"

export const crashReporter: CrashReporter = {
  ...createReports({ addBreadcrumb, captureException, captureMessage, setContext, setUser }),

  start: () => {
    init({
      dsn: SENTRY_DSN || NO_ADDRESS,
      transport: SENTRY_DSN ? makeFetchTransport : keepInPage,
      environment: __ENV__.APP_ENV,
      sendDefaultPii: false,
      // Browsers report uncaught errors by themselves. To wrap each listener and timer as well slows all scrolling.
      integrations: (defaults) => defaults.filter(({ name }) => name !== browserApiErrorsIntegration().name),
      beforeBreadcrumb: (breadcrumb) => {
        const masked = maskBreadcrumb(breadcrumb)
        recentBreadcrumbs.add(masked)
        return masked
      },
      beforeSend: (event) => {
        const masked = maskReport(event)
        recentReports.add(masked)
        return masked
      },
    })
  },

  wrapRoot: (component) => component,

  crashNatively: () => {
    throw new Error("A page has no native code that could crash")
  },

  // The library follows presses and page changes in a browser by itself.
  TouchBoundary: Fragment,
  registerNavigation: () => {},
}
