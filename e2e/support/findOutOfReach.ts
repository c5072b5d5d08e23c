/*
 * Measures the visible texts and controls of a page against the width of the window and returns
 * the label or text of those that are cut off at a side.
 */
import type { Page } from "playwright-core"

/** The texts and controls of the topmost screen that stick out at its sides, where nobody can scroll to them. */
export const findOutOfReach = (page: Page) =>
  page.evaluate(() => {
    // Climbs up to the root, so a scrolling ancestor at any height excuses the element.
    const scrollsSideways = (element: Element | null): boolean =>
      element !== null &&
      ((/auto|scroll/.test(getComputedStyle(element).overflowX) &&
        element.scrollWidth > element.clientWidth + 1) ||
        scrollsSideways(element.parentElement))

    const isOnTop = (element: Element, { left, right, top, bottom }: DOMRect) => {
      // Probes the middle of the part inside the window: a box from -40 to 100 is tested at x =
      // 50, since a point outside would find nothing.
      const x = (Math.max(left, 0) + Math.min(right, innerWidth)) / 2
      const shown = document.elementFromPoint(x, (top + bottom) / 2)
      return shown !== null && (element.contains(shown) || shown.contains(element))
    }
    const hasText = ({ childNodes }: Element) =>
      [...childNodes].some((node) => node.nodeType === Node.TEXT_NODE && node.textContent?.trim())

    return [...document.querySelectorAll("body *")]
      .filter(
        (element) => hasText(element) || element.matches("button, a, input, [role=button], [role=radio]"),
      )
      .filter((element) => element.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
      .filter((element) => {
        const box = element.getBoundingClientRect()
        // One pixel is tolerated: in a window of 390, a right edge at 391 passes and one at 392
        // doesn't. Boxes wholly beside the window don't count.
        const sticksOut =
          box.left < innerWidth && box.right > 0 && (box.left < -1 || box.right > innerWidth + 1)
        return sticksOut && !scrollsSideways(element) && isOnTop(element, box)
      })
      .map((element) => element.getAttribute("aria-label") ?? element.textContent)
  })
