import { crashReporter } from "@/platform/crashReporter/crashReporter"

/** The same operation, except that it never fails: its failures are reported. */
export const tryCatchWrapper =
  <Arguments extends unknown[]>(operation: (...parameters: Arguments) => unknown) =>
  async (...parameters: Arguments): Promise<void> => {
    try {
      await operation(...parameters)
    } catch (error) {
      crashReporter.reportError(error)
    }
  }
