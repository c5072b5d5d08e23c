import { useState } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { modalsAreCards } from "@/components/header/modalsAreCards"
import { useCustomAuthToken } from "@/hooks/data/DataHooksIndex"
import { translate } from "@/i18n/I18nIndex"
import { WebView } from "@/platform/webView/WebView"
import type { AnyParamList } from "@/utils/navigation/routes"
import { getPortalUrl } from "./getPortalUrl"

type StudDashScreenProps = { route?: { params?: AnyParamList["studDash"] } }

/** The student portal. It is loaded once a visit: a newer token must not cost what has been typed. */
export const StudDashScreen = observer(({ route }: StudDashScreenProps) => {
  const { headerText = translate("student-portal.header-text.default"), path = "" } = route?.params ?? {}
  const { bottom } = useSafeAreaInsets()
  const { customAuthToken, status, getData } = useCustomAuthToken()
  const [url, setUrl] = useState<string>()
  if (!url && customAuthToken) setUrl(getPortalUrl(path, customAuthToken))

  return (
    // Other than a card, this modal reaches under the status bar.
    <Screen safeArea={modalsAreCards}>
      <DetailHeader modal headerText={headerText} />
      {url ? (
        <WebView title={headerText} url={url} bottomInset={bottom} />
      ) : (
        <NoDataView status={status === "error" ? "error" : "pending"} refresher={() => void getData()} />
      )}
    </Screen>
  )
})
