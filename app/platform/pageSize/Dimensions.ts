import type { ScaledSize } from "react-native"

type Sizes = { window: ScaledSize; screen: ScaledSize }
type Listener = (sizes: Sizes) => void

const measure = (): Sizes => {
  const { clientWidth, clientHeight } = document.documentElement
  const scales = { scale: window.devicePixelRatio, fontScale: 1 }
  return {
    window: { width: clientWidth, height: clientHeight, ...scales },
    screen: { width: window.screen.width, height: window.screen.height, ...scales },
  }
}

let sizes: Sizes | undefined
let listeners: Listener[] = []

window.addEventListener("resize", () => {
  const measured = measure()
  sizes = measured
  for (const listener of listeners) listener(measured)
})

/**
 * Takes the place of React Native Web's own (see `metro.config.js`), which measures what is in sight. The on-screen
 * keyboard makes that smaller, and each screen would be laid out anew under the finger.
 */
const Dimensions = {
  get: (name: keyof Sizes) => (sizes ??= measure())[name],
  addEventListener: (_: "change", listener: Listener) => {
    listeners = [...listeners, listener]
    return { remove: () => Dimensions.removeEventListener("change", listener) }
  },
  removeEventListener: (_: "change", listener: Listener) => {
    listeners = listeners.filter((each) => each !== listener)
  },
}

export default Dimensions
