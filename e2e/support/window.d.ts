import type { TestHandle } from "../../app/platform/testHandle/contract"

declare global {
  interface Window {
    /** There before the app first renders, in builds for tests. */
    kivo: TestHandle
  }
}
