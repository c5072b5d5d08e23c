import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from "react"
import { crashReporter } from "@/platform/crashReporter/crashReporter"

type State = { error?: unknown }

/** Keeps a failure to render within itself: it reports the error, and shows nothing of what has failed. */
export class FailureBoundary extends Component<PropsWithChildren, State> {
  state: State = {}

  static getDerivedStateFromError = (error: unknown): State => ({ error: error ?? new Error("Unknown") })

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    crashReporter.reportError(error, undefined, { componentStack })
  }

  renderFailure(_error: unknown): ReactNode {
    return null
  }

  render() {
    const { error } = this.state
    return error ? this.renderFailure(error) : this.props.children
  }
}
