import { memo, useCallback, useContext } from "react"
import { StatusBar } from "react-native"
import { useFocusEffect, useRoute } from "@react-navigation/native"
import { CardContext } from "./CardContext"

const darkRoutes = new Set([
  "activityDetail",
  "activityPost",
  "departmentDetail",
  "companyProfile",
  "imageGallery",
  "imageGalleryFullscreen",
  "jobScreen",
  "ticketScanner",
])

/** Sets the status bar's style whenever its screen gains focus. Redraws of the screen leave it alone. */
export const RouteStatusBarStyle = memo(() => {
  const { name } = useRoute()
  const isOnDark = useContext(CardContext) || darkRoutes.has(name)
  useFocusEffect(
    useCallback(() => StatusBar.setBarStyle(isOnDark ? "light-content" : "dark-content"), [isOnDark]),
  )
  return null
})
RouteStatusBarStyle.displayName = "RouteStatusBarStyle"
