import { memo, useCallback } from "react"
import { StatusBar } from "react-native"
import { useFocusEffect, useRoute } from "@react-navigation/native"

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

const getStatusBarStyle = (routeName: string | undefined) =>
  routeName && darkRoutes.has(routeName) ? "light-content" : "dark-content"

/** Sets the status bar's style whenever its screen gains focus. Redraws of the screen leave it alone. */
export const RouteStatusBarStyle = memo(() => {
  const { name } = useRoute()
  useFocusEffect(useCallback(() => StatusBar.setBarStyle(getStatusBarStyle(name)), [name]))
  return null
})
RouteStatusBarStyle.displayName = "RouteStatusBarStyle"
