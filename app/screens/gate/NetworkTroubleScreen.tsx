/*
 * Fills the gate's layout with the no-network texts, without a button.
 */
import { GateScreen } from "./GateScreen"

export const NetworkTroubleScreen = () => (
  <GateScreen titleTx="no-network-screen.hello" messageTx="no-network-screen.friendly-message" />
)
