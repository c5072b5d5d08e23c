/*
 * Fills the gate's layout with the maintenance texts and offers no action.
 */
import { GateScreen } from "../GateScreen"

export const MaintenanceScreen = () => (
  <GateScreen titleTx="maintenance-screen.hello" messageTx="maintenance-screen.friendly-message" />
)
