/*
 * Shows the scanner's FAQ page from the website in a web view, under a header with the same title.
 */
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { WebView } from "@/platform/webView/WebView"

export const TicketScannerFaqScreen = () => {
  const title = translate("ticket-scanner.faq-screen.header-text")
  return (
    <Screen edges={["bottom"]}>
      <DetailHeader headerText={title} />
      <WebView title={title} url={`${__ENV__.WEBSITE_ROOT_URL}/ticket-scanner-faq`} />
    </Screen>
  )
}
