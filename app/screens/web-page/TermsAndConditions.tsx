import { translate } from "@/i18n/I18nIndex"
import { WebPage } from "./WebPage"

/** The terms, or the privacy policy for as long as there are no terms of the app's own. */
export const TermsAndConditions = () => (
  <WebPage
    title={translate("button.terms-and-conditions")}
    url={__ENV__.WEBSITE_ROOT_URL + (__FLAGS__.INTEGRITY ? "/toc" : "/privacy-policy")}
  />
)
