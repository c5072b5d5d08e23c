import { loadQrReader } from "@/platform/camera/loadQrReader"
import { lazyScreen } from "../lazyScreen"

export const TicketScannerFaqScreen = lazyScreen(
  async () => (await import("./TicketScannerFaqScreen")).TicketScannerFaqScreen,
)
export const TicketScannerScreen = lazyScreen(async () => {
  // Without it, the screen would show a camera that reads nothing.
  const [{ TicketScannerScreen }] = await Promise.all([import("./TicketScannerScreen"), loadQrReader()])
  return TicketScannerScreen
})
