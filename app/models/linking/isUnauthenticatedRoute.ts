/** The link paths that open while nobody is signed in, as their patterns are written. */
const UNAUTHENTICATED_PATTERNS = [
  "landingPage",
  "signup",
  "ticketScanner/:activityKey/:sessionId?",
  "verifyAccount",
]

/** Compares texts, not patterns: a real scanner link counts as signed-in, and is held until the tabs open it. */
export const isUnauthenticatedRoute = (path: string) =>
  UNAUTHENTICATED_PATTERNS.some((pattern) => path.startsWith(pattern))
