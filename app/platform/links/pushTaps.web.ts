/*
 * In a browser no message counts as the launch; taps come from `tappedMessages`.
 */
import type { PushTaps } from "./contract"
import { tappedMessages } from "./pageLinks"

export const pushTaps: PushTaps = {
  launchMessage: async () => null,
  onTapped: tappedMessages.listen,
}
