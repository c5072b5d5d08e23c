import { FailureBoundary } from "@/components/failure/FailureBoundary"
import { updates } from "@/platform/updates/updates"
import { logger } from "@/utils/logger/LoggerIndex"
import { ErrorScreen } from "./ErrorScreen"

/** Shows the error screen in place of a tree that failed to render, until the app's code starts again. */
export class ErrorBoundary extends FailureBoundary {
  resetError = async () => {
    try {
      // Newer code may have mended what failed.
      await updates.restartOnNewest()
    } catch (error) {
      logger.error(error, "Failed to reload the app")
    }
  }

  renderFailure(error: unknown) {
    return <ErrorScreen error={error} onReset={this.resetError} />
  }
}
