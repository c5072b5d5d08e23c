/*
 * Renders the root stack inside the status bars and swaps its route groups as `showMainStack`
 * changes: the signed-in routes with their modals, or the signed-out ones, and the shared routes
 * in both cases. Router and navigator both get their first route from `getFirst`, which reads the
 * stores at the moment of the call. Loading the module also runs the two installers, ahead of the
 * first render.
 */
import { observer } from "mobx-react-lite"
import { useMemo } from "react"
import { ModalHost, NetworkStatusBar } from "@/components/ComponentsIndex"
import { cardLayout } from "@/components/screen/CardContext"
import { KivoSystemsStatusBar } from "@/components/kivo-systems-status-bar/KivoSystemsStatusBar"
import { type RootStore, useStores } from "@/models/root-store/RootStoreIndex"
import { BeneathOverlays } from "@/platform/windowOverlay/BeneathOverlays"
import { noHeader } from "@/utils/navigation/screenOptions"
import { getFirstRoute } from "./getFirstRoute"
import { installCoveredScreenStyles } from "./installCoveredScreenStyles"
import { installFocusReturn } from "./installFocusReturn"
import { rootRouter } from "./rootRouter"
import { sharedRoutes } from "./sharedRoutes"
import { signedInModals, signedInRoutes } from "./signedInRoutes"
import { signedOutRoutes } from "./signedOutRoutes"
import { Stack } from "./Stack"
import { useResetter } from "./useResetter"

// On the web these add a style element and a document-wide observer, so they belong at module
// level: inside the component, each render would add another pair.
installCoveredScreenStyles()
installFocusReturn()

/**
 * `isScaffoldActive` isn't passed, so the build setting decides on it.
 */
const getFirst = ({ showMainStack, authService, accountService }: RootStore) =>
  getFirstRoute({
    showMainStack,
    isVerificationPending: authService.verificationPending,
    showRoleStudentOnboardingScreen: accountService.showRoleStudentOnboardingScreen,
  })

/** On its own, so that the stack doesn't render at each change of the session. */
const Resetter = observer(() => {
  // The observer around this hook tracks the session fields it reads, so their changes render only
  // this empty component.
  useResetter()
  return null
})

export const RootStackNavigator = observer(() => {
  const rootStore = useStores()
  const { showMainStack } = rootStore

  // The stack asks for its first route again at each change of group.
  const router = useMemo(
    () =>
      rootRouter({
        // Has to stay a function: the router is kept as long as `rootStore` is the same, and a
        // route worked out here would go stale at the next sign-in.
        getFirstRoute: () => getFirst(rootStore),
        // A route without a cart counts as having nothing at stake.
        isAtStake: (routeKey) => Boolean(rootStore.cartStore.cartByKey(routeKey)?.isAtStake),
      }),
    [rootStore],
  )

  return (
    <KivoSystemsStatusBar>
      <NetworkStatusBar>
        <BeneathOverlays>
          <Stack.Navigator
            initialRouteName={getFirst(rootStore)}
            screenOptions={noHeader}
            screenLayout={cardLayout}
            UNSTABLE_router={router}
          >
            {showMainStack ? signedInRoutes : signedOutRoutes}
            {showMainStack && signedInModals}
            {sharedRoutes}
          </Stack.Navigator>
        </BeneathOverlays>
        <ModalHost name="dialog" overWindow="dialogs" />
        <Resetter />
      </NetworkStatusBar>
    </KivoSystemsStatusBar>
  )
})
