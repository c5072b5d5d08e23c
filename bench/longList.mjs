import { launchBrowser, openPage } from "./openPage.mjs"
import { compareRounds, measureInRounds } from "./rounds.mjs"
import { serve } from "./serve.mjs"

/** Frames of a hard fling, which would reach the list's end after four times as many. */
const FRAMES = 500
/** A browser shows frames at fixed moments, so counting those over some length would hang on a hair's breadth. */
const LONGEST_FRAMES = 0.05

const mean = (numbers) => numbers.reduce((sum, number) => sum + number) / numbers.length

/** Flings a list of the page, then jumps to its end. Gives the mean of its longest frames and the most rows drawn. */
const fling = async (browser, url) => {
  const { page, slowDown, close } = await openPage(browser)
  await page.goto(url)
  await page.getByTestId("row").first().waitFor()
  await slowDown()

  const { lengths, mostRows } = await page.evaluate(async (frames) => {
    const isScroller = ({ scrollHeight, clientHeight }) =>
      clientHeight > 0 && scrollHeight > 10 * clientHeight
    const scroller = [...document.querySelectorAll("*")].findLast(isScroller)
    const nextFrame = () => new Promise(requestAnimationFrame)
    const lengths = []
    let mostRows = 0
    let before = await nextFrame()
    for (let frame = 1; frame <= frames; frame++) {
      scroller.scrollTop = ((scroller.scrollHeight - scroller.clientHeight) * frame) / (4 * frames)
      const now = await nextFrame()
      lengths.push(now - before)
      before = now
      if (frame % 50 === 0)
        mostRows = Math.max(mostRows, document.querySelectorAll("[data-testid=row]").length)
    }
    // Rows get their real heights as they are drawn, so the end may move away.
    for (let frame = 0; frame < 20; frame++) {
      scroller.scrollTop = scroller.scrollHeight
      await nextFrame()
    }
    return { lengths, mostRows }
  }, FRAMES)
  await page.getByText("Student 10000", { exact: true }).waitFor()
  await close()
  const longest = lengths.toSorted((a, b) => b - a).slice(0, FRAMES * LONGEST_FRAMES)
  return { longFrame: mean(longest), mostRows }
}

export const benchLongList = async () => {
  const server = await serve("dist/bareViews")
  const browser = await launchBrowser()
  const rounds = await measureInRounds({
    bare: () => fling(browser, `${server.url}?bareList`),
    app: () => fling(browser, `${server.url}?list`),
  })
  await browser.close()
  server.close()

  return [
    {
      name: "The longest frames of a list of 10,000 rows against a bare list's",
      ...compareRounds(
        rounds,
        ({ app }) => app.longFrame,
        ({ bare }) => bare.longFrame,
      ),
      goal: 2,
    },
    {
      name: "Rows of the long list in the page",
      value: Math.max(...rounds.map(({ app }) => app.mostRows)),
      goal: 60,
      unit: "rows",
    },
  ]
}
