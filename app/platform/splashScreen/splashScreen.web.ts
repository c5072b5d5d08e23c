import type { SplashScreen } from "./contract"

/** The page itself (`public/index.html`) draws the splash screen, so that it shows before any code runs. */
const overlay = () => document.getElementById("splash")

export const splashScreen: SplashScreen = {
  // The page says by itself when no code comes to take it away.
  keep: () => {
    const splash = overlay()
    if (splash) splash.dataset.isKept = "true"
  },
  hide: () => {
    const splash = overlay()
    if (!splash || splash.classList.contains("leaving")) return

    splash.classList.add("leaving") // fades, and lets presses through at once
    setTimeout(() => splash.remove(), 300)
  },
}
