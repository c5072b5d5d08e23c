import type { ComponentType, PropsWithChildren } from "react"

type Data = Record<string, unknown>

/** Collects what happened and reports failures. All data pass through `maskSecrets` on their way. */
export type CrashReporter = {
  start(): void
  wrapRoot<P extends object>(component: ComponentType<P>): ComponentType<P>
  TouchBoundary: ComponentType<PropsWithChildren>
  breadcrumb(message: string, data?: Data): void
  /** A breadcrumb that carries the id of an event. */
  event(eventId: string, data: Data): void
  setContext(name: string, values: Data): void
  setUser(id: string): void
  /** Anything may be thrown: of what is no `Error`, only its name, message and code are passed on. */
  reportError(error: unknown, message?: string, extra?: Data): void
  reportWarning(message: string): void
  /** Brings the app down from below its own code, to test that such crashes are reported. */
  crashNatively(): void
  /** Lets reports tell the way through the app. Takes the navigation container's reference. */
  registerNavigation(navigationRef: unknown): void
}
