import { systemAlert } from "@/platform/systemAlert/systemAlert"
import { maskLink } from "@/utils/secrets"

/** Shows what a link service reports, to those who look for a link that gets lost. */
export const debugLink = (title: string, report: Record<string, unknown>) => {
  if (!__FLAGS__.PROD_STUD_APP_DEBUGGER) return

  const mask = (_: string, value: unknown) => (typeof value === "string" ? maskLink(value) : value)
  systemAlert(title, JSON.stringify(report, mask, 2))
}
