import type { Page } from "playwright-core"

/** What the server gives for a file that went with an earlier release. */
export const goneFiles = {
  nothing: { status: 404 },
  // Many hosts send their page. It doesn't run as a script, which would fail the test by itself.
  "another file": { contentType: "text/javascript", body: "" },
}

/** The server gets a new release while a page of the earlier one is open. Only a page that loads from now on has its files. */
export const replaceRelease = async (page: Page, gone: keyof typeof goneFiles = "nothing") => {
  const { origin } = new URL(page.url())
  const earlierPage = await (await fetch(origin)).text()
  let isReplaced = false

  await page.route(`${origin}/**`, (route) => {
    const request = route.request()
    isReplaced ||= request.isNavigationRequest()
    const { pathname } = new URL(request.url())
    if (!isReplaced && pathname.startsWith("/_expo/")) return route.fulfill(goneFiles[gone])
    if (!isReplaced && pathname === "/")
      return route.fulfill({ contentType: "text/html", body: earlierPage.replace(/\/main-/, "/main-new-") })
    return route.fallback()
  })
}
