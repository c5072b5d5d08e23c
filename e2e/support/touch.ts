import type { Page } from "playwright-core"

type Point = { x: number; y: number }

const STEPS = 10

/** Moves fingers over the screen, each from its first point to its second, where it may rest before it is lifted. */
export const touch = async (page: Page, fingers: [from: Point, to: Point][], rest = 0) => {
  const browser = await page.context().newCDPSession(page)
  const send = (type: "touchStart" | "touchMove" | "touchEnd", touchPoints: Point[]) =>
    browser.send("Input.dispatchTouchEvent", { type, touchPoints })

  for (let step = 0; step <= STEPS; step++) {
    const points = fingers.map(([from, to], id) => ({
      id,
      x: from.x + ((to.x - from.x) * step) / STEPS,
      y: from.y + ((to.y - from.y) * step) / STEPS,
    }))
    await send(step === 0 ? "touchStart" : "touchMove", points)
    await page.waitForTimeout(16)
  }
  await page.waitForTimeout(rest)
  await send("touchEnd", [])
  await browser.detach()
}
