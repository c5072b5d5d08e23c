/*
 * Hands each ticket screen to lazyScreen as a loader with a dynamic import, so that importing this
 * index doesn't statically pull in the screens' modules.
 */
import { lazyScreen } from "../lazyScreen"

export const ClaimEmailTicketTransferScreen = lazyScreen(
  async () => (await import("./ClaimEmailTicketTransferScreen")).ClaimEmailTicketTransferScreen,
)
/**
 * Comes from the same module as TicketScreen, so loading either one loads both.
 */
export const QrModal = lazyScreen(async () => (await import("./ticketStackScreens")).QrModal)
export const TicketScreen = lazyScreen(async () => (await import("./ticketStackScreens")).TicketScreen)
export const TransferTicketScreen = lazyScreen(
  async () => (await import("./transfer/TransferTicketScreen")).TransferTicketScreen,
)
export const RequestedInfoScreen = lazyScreen(
  async () => (await import("./requested-info/RequestedInfoScreen")).RequestedInfoScreen,
)
export const TicketTypesScreen = lazyScreen(
  async () => (await import("./ticket-types/TicketTypesScreen")).TicketTypesScreen,
)
