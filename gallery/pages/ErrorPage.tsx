/*
 * Throws while rendering inside ErrorBoundary, so that its fallback is what appears.
 */
import { ErrorBoundary } from "@/screens/ScreensIndex"

const Faulty = () => {
  throw new TypeError("Cannot read properties of undefined (reading 'startDate')")
}

export const ErrorPage = () => (
  <ErrorBoundary>
    <Faulty />
  </ErrorBoundary>
)
