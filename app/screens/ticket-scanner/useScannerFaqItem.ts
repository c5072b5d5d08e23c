import { translate } from "@/i18n/I18nIndex"
import { usePush } from "@/utils/navigation/usePush"

/** The header's button that opens the questions about scanning. */
export const useScannerFaqItem = () => {
  const push = usePush()
  return {
    icon: "question-mark-circle" as const,
    "aria-label": translate("ticket-scanner.faq-screen.header-text"),
    onPress: () => push("ticketScannerFaq"),
  }
}
