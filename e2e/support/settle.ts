/*
 * Resolves in the page after 250 ms in which nothing in the body has changed, provided that no
 * animation is running that will end and no spinner is in view. Each change starts the wait anew.
 */
import type { Page } from "playwright-core"

/** Waits until what the page shows has loaded and come to rest. */
export const settle = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const QUIET = 250
        const PATIENCE = 5000
        // An animation that repeats for ever has an infinite end time. Counting it would hold the
        // page up until the deadline.
        const isMoving = () =>
          document
            .getAnimations()
            .some(
              ({ effect, playState }) =>
                playState === "running" && Number.isFinite(effect?.getComputedTiming().endTime),
            )
        const isInView = (element: Element) => {
          const { bottom, left, right, top } = element.getBoundingClientRect()
          return bottom > 0 && top < innerHeight && right > 0 && left < innerWidth
        }
        // The end of a list goes on loading until somebody scrolls there.
        const isLoading = () =>
          [...document.querySelectorAll("[role=progressbar]")].some(
            (spinner) => spinner.checkVisibility({ visibilityProperty: true }) && isInView(spinner),
          )
        const finish = () => {
          observer.disconnect()
          clearTimeout(timer)
          clearTimeout(deadline)
          resolve()
        }
        const wait = () => {
          clearTimeout(timer)
          timer = setTimeout(() => (isMoving() || isLoading() ? wait() : finish()), QUIET)
        }
        let timer: ReturnType<typeof setTimeout>
        // A page that doesn't come to rest within five seconds counts as settled too: the promise
        // resolves and isn't rejected.
        const deadline = setTimeout(finish, PATIENCE)
        const observer = new MutationObserver(wait)
        observer.observe(document.body, { attributes: true, childList: true, subtree: true })
        wait()
      }),
  )
