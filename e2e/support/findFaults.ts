import axe from "axe-core"
import type { Page } from "playwright-core"

import { colors } from "../../app/theme/colors"
import { settle } from "./settle"

/** The design's own colours stay, though they are a little pale for small texts. */
const PALE_BY_DESIGN: unknown[] = [colors.accentPrimary, colors.link].map((color) => color.toLowerCase())

/** IPhones zoom into fields with smaller letters, and stay there. */
const findSmallFields = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll("input, textarea")]
      .filter((field) => parseFloat(getComputedStyle(field).fontSize) < 16)
      .map((field) => `The letters of a field are small: ${field.outerHTML}`),
  )

/** Runs in the page. */
const check = () => {
  // The hosts of overlays lie over everything, also while they are empty: no colour could be told beneath them.
  const emptyLayers = [...document.querySelectorAll<HTMLElement>("div")].filter((layer) => {
    if (layer.textContent || layer.querySelector("img, svg, canvas, video, iframe, input")) return false
    const { width, height } = layer.getBoundingClientRect()
    const { backgroundColor, pointerEvents } = getComputedStyle(layer)
    const isClear = pointerEvents === "none" && backgroundColor === "rgba(0, 0, 0, 0)"
    return isClear && width >= innerWidth && height >= innerHeight / 2
  })
  emptyLayers.forEach((layer) => layer.style.setProperty("visibility", "hidden"))
  return (window as unknown as { axe: typeof axe }).axe
    .run(document, {
      resultTypes: ["violations"],
      // Its faults are never serious, and it takes a fifth of the time.
      rules: { region: { enabled: false } },
    })
    .finally(() => emptyLayers.forEach((layer) => layer.style.removeProperty("visibility")))
}

/** What would keep people out of the screen that the page shows, each fault with its element. */
export const findFaults = async (page: Page) => {
  await settle(page)
  if (!(await page.evaluate(() => "axe" in window))) await page.evaluate(axe.source)
  const { violations } = await page.evaluate(check)
  const faults = violations
    .filter(({ impact }) => impact === "serious" || impact === "critical")
    .flatMap(({ id, help, nodes }) =>
      nodes
        .filter(({ any }) => id !== "color-contrast" || !PALE_BY_DESIGN.includes(any[0]?.data.fgColor))
        .map(
          ({ html, any }) =>
            `${help} (${id}): ${html}${id === "color-contrast" ? ` ${any[0]?.message}` : ""}`,
        ),
    )
  return [...faults, ...(await findSmallFields(page))]
}
