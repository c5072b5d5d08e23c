import { useEffect } from "react"
import { useEvent } from "@/utils/useEvent"
import type { UseZoomInput, ZoomInputs } from "./contract"

const KEY_FACTOR = 1.25
const KEY_DISTANCE = 40
const WHEEL_STEP = 0.002
/** Browsers report a pinch on a trackpad as a turn of the wheel with this key held, in smaller steps. */
const PINCH_STEP = 0.01

const zoomKeys: Record<string, (inputs: ZoomInputs) => void> = {
  "+": ({ zoomBy }) => zoomBy(KEY_FACTOR),
  "=": ({ zoomBy }) => zoomBy(KEY_FACTOR),
  "-": ({ zoomBy }) => zoomBy(1 / KEY_FACTOR),
  "0": ({ reset }) => reset(),
}

/** The arrows look around; they belong to whatever holds the image until it is zoomed. */
const arrowKeys: Record<string, (inputs: ZoomInputs) => void> = {
  ArrowLeft: ({ moveBy }) => moveBy(KEY_DISTANCE, 0),
  ArrowRight: ({ moveBy }) => moveBy(-KEY_DISTANCE, 0),
  ArrowUp: ({ moveBy }) => moveBy(0, KEY_DISTANCE),
  ArrowDown: ({ moveBy }) => moveBy(0, -KEY_DISTANCE),
}

export const useZoomInput: UseZoomInput = (view, inputs) => {
  const turnWheel = useEvent((event: WheelEvent) => {
    if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) return
    event.preventDefault()
    inputs.zoomBy(Math.exp(-event.deltaY * (event.ctrlKey ? PINCH_STEP : WHEEL_STEP)))
  })
  const pressKey = useEvent((event: KeyboardEvent) => {
    if (event.ctrlKey || event.metaKey || event.altKey) return
    const act = zoomKeys[event.key] ?? (inputs.isZoomed() ? arrowKeys[event.key] : undefined)
    if (!act) return
    event.preventDefault()
    event.stopPropagation()
    act(inputs)
  })

  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null
    if (!element) return
    const onWheel = (event: WheelEvent) => turnWheel(event)
    const onKeyDown = (event: KeyboardEvent) => pressKey(event)
    // React's own listener could not keep the page from scrolling.
    element.addEventListener("wheel", onWheel, { passive: false })
    element.addEventListener("keydown", onKeyDown)
    return () => {
      element.removeEventListener("wheel", onWheel)
      element.removeEventListener("keydown", onKeyDown)
    }
  }, [pressKey, turnWheel, view])
}
