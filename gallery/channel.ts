/*
 * Installs the `development` channel, then sets the locale from the address.
 */
import { installChannel } from "@/config/installChannel"
import { setLocale } from "@/i18n/I18nIndex"

installChannel("development")
// `&language=sv` in the address
setLocale(new URLSearchParams(window.location.search).get("language") === "sv" ? "sv" : "en")
