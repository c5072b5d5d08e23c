import type { Page } from "playwright-core"

/** What the server gives for a file that went with an earlier release. */
const goneFiles = {
  nothing: { status: 404 },
  // Many hosts send their page. It doesn't run as a script, which would fail the test by itself.
  "another file": { contentType: "text/javascript", body: "" },
}

/**
 * The server gets a new release while a page of the earlier one is open. Only a page that loads from now on has its files.
 * Once the page's routes are gone, the earlier release is back.
 */
export const replaceRelease = async (page: Page, gone: keyof typeof goneFiles = "nothing") => {
  const { origin } = new URL(page.url())
  let isReplaced = false

  await page.route(`${origin}/**`, async (route) => {
    const request = route.request()
    const { pathname } = new URL(request.url())
    const isNavigation = request.isNavigationRequest() && request.frame() === page.mainFrame()
    isReplaced ||= isNavigation

    if (isNavigation || pathname === "/") {
      const response = await route.fetch()
      const earlierPage = await response.text()
      return route.fulfill({ response, body: earlierPage.replace("/main-", "/main-new-") })
    }
    if (!pathname.startsWith("/_expo/")) return route.fallback()
    if (!isReplaced) return route.fulfill(goneFiles[gone])
    return route.continue({ url: request.url().replace("/main-new-", "/main-") })
  })
}
