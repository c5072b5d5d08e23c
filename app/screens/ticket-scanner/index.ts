import { lazyScreen } from "../lazyScreen"

export const TicketScannerFaqScreen = lazyScreen(
  async () => (await import("./TicketScannerFaqScreen")).TicketScannerFaqScreen,
)
export const TicketScannerScreen = lazyScreen(
  async () => (await import("./TicketScannerScreen")).TicketScannerScreen,
)
