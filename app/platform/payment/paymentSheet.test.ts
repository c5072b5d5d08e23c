import { confirmPaymentSheetPayment, handleURLCallback } from "@stripe/stripe-react-native"
import { Linking } from "react-native"

import { paymentSheet } from "./paymentSheet"

const secrets = { customerId: "c", customerEphemeralKey: "e", clientSecret: "s" }

test.each([
  ["succeeds", async () => ({})],
  ["fails", () => Promise.reject(new Error("offline"))],
])("the provider hears of the buyer's return from the bank until the payment %s", async (_, finish) => {
  const listeners = new Set<(event: { url: string }) => void>()
  jest.spyOn(Linking, "addEventListener").mockImplementation((_type, listener) => {
    listeners.add(listener)
    return { remove: () => listeners.delete(listener) } as never
  })
  jest.mocked(confirmPaymentSheetPayment as jest.Mock).mockImplementation(async () => {
    listeners.forEach((listener) => listener({ url: "app://payment" }))
    return finish()
  })

  await paymentSheet.confirm(secrets).catch(() => undefined)
  expect(handleURLCallback).toHaveBeenCalledWith("app://payment")
  expect(listeners.size).toBe(0)
})
