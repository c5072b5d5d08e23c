/*
 * Brings in the checkout screen's module through a dynamic import.
 */
import { lazyScreen } from "../lazyScreen"

export const CheckoutScreen = lazyScreen(async () => (await import("./CheckoutScreen")).CheckoutScreen)
