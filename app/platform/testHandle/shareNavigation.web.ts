import type { TestHandle } from "./contract"

/** The entry code comes without the navigation, so the test handle gets it once it is there. */
export const shareNavigation = (navigation: TestHandle["navigation"]) => {
  const { kivo } = window as { kivo?: TestHandle }
  if (kivo) kivo.navigation = navigation
}
