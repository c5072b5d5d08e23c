import { launchBrowser, openPage } from "./openPage.mjs"
import { serve } from "./serve.mjs"

/** In turn, so that whatever else the machine does slows both lists. */
const ROUNDS = 2
/** Frames from the list's start to its end: a hard fling. */
const STEPS = 2000
const LONG_FRAME = 50

/** Scrolls a list of the page to its end, as far in each frame. Gives the long frames and the most rows drawn. */
const scrollToEnd = async (browser, url) => {
  const { page, slowDown, close } = await openPage(browser)
  await page.goto(url)
  await page.getByTestId("row").first().waitFor()
  await slowDown()

  const result = await page.evaluate(
    async ([steps, longFrame]) => {
      const isScroller = ({ scrollHeight, clientHeight }) =>
        clientHeight > 0 && scrollHeight > 10 * clientHeight
      const scroller = [...document.querySelectorAll("*")].findLast(isScroller)
      const nextFrame = () => new Promise(requestAnimationFrame)
      let longFrames = 0
      let mostRows = 0
      let before = await nextFrame()
      for (let step = 1; step <= steps; step++) {
        scroller.scrollTop = ((scroller.scrollHeight - scroller.clientHeight) * step) / steps
        const now = await nextFrame()
        if (now - before > longFrame) longFrames++
        before = now
        if (step % 50 === 0)
          mostRows = Math.max(mostRows, document.querySelectorAll("[data-testid=row]").length)
      }
      return { longFrames, mostRows }
    },
    [STEPS, LONG_FRAME],
  )
  await page.getByText("Student 10000", { exact: true }).waitFor()
  await close()
  return result
}

export const benchLongList = async () => {
  const server = await serve("dist/bareViews")
  const browser = await launchBrowser()
  const total = { bare: 0, app: 0, mostRows: 0 }
  for (let round = 0; round < ROUNDS; round++) {
    total.bare += (await scrollToEnd(browser, `${server.url}?bareList`)).longFrames
    const { longFrames, mostRows } = await scrollToEnd(browser, `${server.url}?list`)
    total.app += longFrames
    total.mostRows = Math.max(total.mostRows, mostRows)
  }
  await browser.close()
  server.close()

  return [
    {
      name: "Long frames of a list of 10,000 rows against a bare list",
      value: total.app / Math.max(1, total.bare),
      goal: 2,
      unit: "times",
    },
    { name: "Rows of the long list in the page", value: total.mostRows, goal: 60, unit: "rows" },
  ]
}
