import type { Breadcrumb, ErrorEvent } from "@sentry/browser"

import { RecentList } from "../RecentList"

/** What the browser's crash reporter sent last, as it left the app: for the test handle. */
export const recentReports = new RecentList<ErrorEvent>(100)
export const recentBreadcrumbs = new RecentList<Breadcrumb>(300)
