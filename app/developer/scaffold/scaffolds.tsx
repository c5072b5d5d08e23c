/*
 * Maps scaffold names to the screens that ScaffoldScreen draws without waiting for an account. The
 * error screen gets a made-up error and a reset that does nothing. The ticket scanner alone is
 * given a route, which names the sample activity with tickets.
 */
import {
  MaintenanceScreen,
  NetworkTroubleScreen,
  RoleStudentOnboardingScreen,
  Signup,
  TicketScannerScreen,
  UpdateScreen,
} from "@/screens/ScreensIndex"
import { ErrorScreen } from "@/screens/gate/ErrorBoundary/ErrorScreen"
import { BlankSlate } from "../BlankSlate"
import { DevScreen } from "../dev-screen/DevScreen"
import { sampleKeys } from "../sampleKeys"
import { show } from "./show"

/** What needs nobody to be signed in. */
export const SCAFFOLDS = {
  BlankSlate: <BlankSlate />,
  DevScreen: <DevScreen />,
  Error: <ErrorScreen error={new Error("Scaffold")} onReset={() => {}} />,
  Maintenence: <MaintenanceScreen />,
  Network: <NetworkTroubleScreen />,
  RoleStudentOnboarding: <RoleStudentOnboardingScreen />,
  Signup: <Signup />,
  TicketScanner: show(TicketScannerScreen, "ticketScanner", { activityKey: sampleKeys.ticketActivity }),
  Update: <UpdateScreen />,
}

export type ScaffoldType = keyof typeof SCAFFOLDS
