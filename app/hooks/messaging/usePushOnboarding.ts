import { type NavigationProp, useNavigation } from "@react-navigation/native"
import { useEffect } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { isAuthorized, pushService } from "@/platform/push/PushIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import type { RootStackParamList } from "@/utils/navigation/routes"
import { useEvent } from "@/utils/useEvent"

/** Explains push messages once to those who don't get them, at the second start of the tabs at the earliest. */
export const usePushOnboarding = () => {
  const { linkingService, messagingService } = useStores()
  const navigation = useNavigation<NavigationProp<RootStackParamList>>()

  const start = useEvent(async (isMounted: () => boolean) => {
    const { onboardAccountStatus } = messagingService
    if (onboardAccountStatus === "pending") {
      // The link that opens next would close the explanation unread: it waits for the next start.
      if (linkingService.initialLinkPath) return
      messagingService.setProp("onboardAccountStatus", "done")
      navigation.navigate("pushNotificationsOnboarding")
    }
    if (onboardAccountStatus !== "idle") return

    try {
      const permission = await pushService.readPermission()
      if (!isMounted() || permission === "unavailable") return
      messagingService.setProp("onboardAccountStatus", isAuthorized(permission) ? "done" : "pending")
    } catch (error) {
      logger.error(error)
    }
  })

  useEffect(() => {
    let isMounted = true
    void start(() => isMounted)
    return () => {
      isMounted = false
    }
  }, [start])
}
