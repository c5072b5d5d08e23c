/*
 * Asks for an update: the gate's texts, a button to the store that loads after the rest, and the
 * version that is installed now. The texts and the version don't wait for the button's code.
 */
import { lazy, Suspense } from "react"
import { Box } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import { APP_VERSION } from "@/config/buildSettings"
import { LARGE_BUTTON_HEIGHT } from "@/theme/ThemeIndex"
import { retried } from "@/utils/retried"
import { GateScreen } from "../GateScreen"

// The button brings the animations with it, which nobody else needs this early.
const UpdateButton = lazy(() => retried(() => import("./UpdateButton")))

/**
 * Suspense shows nothing while the button loads, so the box's minimum height keeps the version
 * below from moving.
 */
export const UpdateScreen = () => (
  <GateScreen titleTx="update-screen.sorry" messageTx="update-screen.friendly-message">
    <Box minHeight={LARGE_BUTTON_HEIGHT} marginTop="contentMarginLg" marginBottom="contentMarginSm">
      <Suspense>
        <UpdateButton />
      </Suspense>
    </Box>
    <Text
      tx="update-screen.current-version"
      txOptions={{ appVersion: APP_VERSION }}
      fontSize={16}
      textAlign="center"
      color="fullScreenMessageText"
    />
  </GateScreen>
)
