import { unauthenticatedLinkingConfig } from "@/utils/navigation/linkingConfig"

const patterns = Object.values(unauthenticatedLinkingConfig.screens).filter(
  (pattern) => typeof pattern === "string",
)

/** Compares texts, not patterns: a real scanner link counts as signed-in, and is held until the tabs open it. */
export const isUnauthenticatedRoute = (path: string) => patterns.some((pattern) => path.startsWith(pattern))
