import { getControl } from "./getControl"

/** Browsers click within this time after the finger is lifted, in milliseconds. */
const CLICK_DELAY = 500

type Press = { path: EventTarget[]; x: number; y: number; pointerType: string; endedAt?: number }
let press: Press | undefined

/** To be called before the first press. */
export const followTouches = () => {
  window.addEventListener(
    "pointerdown",
    (event) => {
      press = {
        path: event.composedPath(),
        x: event.clientX,
        y: event.clientY,
        pointerType: event.pointerType,
      }
    },
    { capture: true },
  )
  window.addEventListener(
    "pointerup",
    ({ timeStamp }) => {
      if (press) press.endedAt = timeStamp
    },
    { capture: true },
  )
}

/** Some browsers, such as Safari, don't say which clicks come from a touch. */
const isByTouch = ({ pointerType, timeStamp }: MouseEvent & { pointerType?: string }, latest: Press) => {
  if (pointerType !== undefined) return pointerType === "touch"
  return latest.pointerType === "touch" && timeStamp - (latest.endedAt ?? 0) < CLICK_DELAY
}

/**
 * Whether a lifted finger clicks what has come between it and what it touched, such as the backdrop of a menu that a
 * long press has opened. Another target alone doesn't tell: some browsers click the button that a finger just missed.
 */
export const missesTouch = (click: MouseEvent) => {
  if (!press || !isByTouch(click, press)) return false
  // What was touched may have been drawn anew since. Then, what held it counts.
  const touched = press.path.find((place): place is Element => place instanceof Element && place.isConnected)
  const control = touched && getControl(touched)
  const places = [click.target as Node, document.elementFromPoint(press.x, press.y)]
  return control !== undefined && !places.some((place) => control.contains(place))
}
