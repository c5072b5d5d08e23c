/*
 * Shows the same texts as NetworkTroubleScreen, but adds a button with which the user can go on.
 * The parent holds the progress and gets the press.
 */
import { lazy, Suspense } from "react"
import { Box } from "@/components/box/Box"
import { LARGE_BUTTON_HEIGHT } from "@/theme/ThemeIndex"
import { retried } from "@/utils/retried"
import { GateScreen } from "./GateScreen"

// As the update screen's: the button brings the animations with it.
const GoOnButton = lazy(() => retried(() => import("./GoOnButton")))

type SlowStartScreenProps = { isGoingOn: boolean; onGoOn: () => void }

/**
 * The box keeps a large button's height while the lazy button loads; Suspense has no fallback, so
 * the content would otherwise jump.
 */
export const SlowStartScreen = ({ isGoingOn, onGoOn }: SlowStartScreenProps) => (
  <GateScreen titleTx="no-network-screen.hello" messageTx="no-network-screen.friendly-message">
    <Box minHeight={LARGE_BUTTON_HEIGHT} marginTop="contentMarginLg">
      <Suspense>
        <GoOnButton isGoingOn={isGoingOn} onGoOn={onGoOn} />
      </Suspense>
    </Box>
  </GateScreen>
)
