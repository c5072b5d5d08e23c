import { Component, type ErrorInfo, type PropsWithChildren } from "react"
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { updates } from "@/platform/updates/updates"
import { logger } from "@/utils/logger/LoggerIndex"
import { ErrorScreen } from "./ErrorScreen"

type State = { error?: unknown }

/** Shows the error screen in place of a tree that failed to render, until the app's code starts again. */
export class ErrorBoundary extends Component<PropsWithChildren, State> {
  state: State = {}

  static getDerivedStateFromError = (error: unknown): State => ({ error: error ?? new Error("Unknown") })

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    crashReporter.reportError(error, undefined, { componentStack })
  }

  resetError = async () => {
    try {
      await updates.reload()
    } catch (error) {
      logger.error(error, "Failed to reload the app")
    }
  }

  render() {
    const { error } = this.state
    return error ? <ErrorScreen error={error} onReset={this.resetError} /> : this.props.children
  }
}
