/*
 * Reports failures on phones through Sentry, joining the shared methods of `createReports` with
 * those that need the native library. `start` also hooks in the masks, so that what the library
 * gathers by itself is covered too.
 */
import * as Sentry from "@sentry/react-native"

import { SENTRY_DSN } from "@/config/serviceKeys"

import type { CrashReporter } from "./contract"
import { createReports } from "./createReports"
import { maskBreadcrumb, maskReport } from "./maskReport"

/**
 * `start` hands this object to the library and `registerNavigation` gives it the container, so
 * both need the same instance.
 */
const navigation = Sentry.reactNavigationIntegration()

export const crashReporter: CrashReporter = {
  ...createReports(Sentry),

  // Without a DSN the library is set up but disabled, so nothing is sent.
  start: () =>
    Sentry.init({
      dsn: SENTRY_DSN || undefined,
      enabled: Boolean(SENTRY_DSN),
      environment: __ENV__.APP_ENV,
      sendDefaultPii: false,
      integrations: [navigation],
      beforeBreadcrumb: maskBreadcrumb,
      beforeSend: maskReport,
    }),

  // `Sentry.wrap` would bring a second touch boundary, and a feedback form that the app doesn't have.
  wrapRoot: (component) => Sentry.withProfiler(component),

  TouchBoundary: ({ children }) => <Sentry.TouchEventBoundary>{children}</Sentry.TouchEventBoundary>,

  crashNatively: () => Sentry.nativeCrash(),

  registerNavigation: (navigationRef) => navigation.registerNavigationContainer(navigationRef),
}
