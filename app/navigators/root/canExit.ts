const exitRoutes = ["landingPage"]

/** Whether the Android back button leaves the app from this route. */
export const canExit = (routeName: string) => exitRoutes.includes(routeName)
