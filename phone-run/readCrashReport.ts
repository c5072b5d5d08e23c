import { FILE } from "./bundle"

type Frame = { function?: string; lineno?: number; colno?: number }
type Report = {
  exception?: { values: { type: string; value: string; stacktrace?: { frames: Frame[] } }[] }
  extra?: { message?: string; componentStack?: string }
}

/** The error that the app hands to the crash reporter's native part, with its stack as the engine would write it. */
export const readCrashReport = (envelope: string) => {
  const [, header = "", content = ""] = Buffer.from(envelope, "base64").toString().split("\n")
  if ((JSON.parse(header) as { type: string }).type !== "event") return undefined
  const { exception, extra } = JSON.parse(content) as Report
  // A warning, which stands in the console too.
  if (!exception) return undefined
  const { type, value, stacktrace } = exception.values[0]!
  const places = [...(stacktrace?.frames ?? [])]
    .reverse()
    .filter(({ lineno }) => lineno)
    .map((frame) => `\n    at ${frame.function} (${FILE}:${frame.lineno}:${frame.colno})`)
  const message = [extra?.message, type, value].filter(Boolean).join(": ")
  return { stack: message + places.join(""), componentStack: extra?.componentStack }
}
