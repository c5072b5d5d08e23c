/*
 * Runs the checkout's placeholder on a real root store with a fake environment. The payment key is
 * asked for once before the screen shows, then again with the reply held back. When that reply
 * brings no key, the message about payments must appear, and its refresh button must get the key
 * at last.
 */
import { act, fireEvent, screen } from "@testing-library/react-native"

import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment, heldReply } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"

import { CheckoutPlaceholder } from "./CheckoutPlaceholder"

const KEY = "get /v3/stripe/stripe-key"

test("a checkout asks again for the payment key that couldn't be had before", async () => {
  jest.spyOn(console, "warn").mockImplementation()
  const { environment, requests, responders } = fakeEnvironment()
  const rootStore = RootStoreModel.create(initialState, environment)
  const { paymentService } = rootStore
  await paymentService.getStripePublicKey()

  // Holds the request open until `send`, so the state in between can be checked.
  const reply = heldReply()
  responders[KEY] = reply.responder
  showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={rootStore}>
        <CheckoutPlaceholder status="done" retry={() => {}} />
      </RootStoreProvider>
    </ThemeWrapper>
  ))
  // While the answer is due, the earlier failure mustn't show.
  expect(screen.queryByText(/cannot process payments/)).toBeNull()
  void paymentService.getStripePublicKey()
  await act(async () => reply.send({ data: {} }))
  expect(screen.getByText(/cannot process payments/)).toBeTruthy()
  // The early request and one more: the call above mustn't add to what the screen asks for.
  expect(requests.filter((request) => request === KEY)).toHaveLength(2)

  responders[KEY] = () => ({ data: { publicStripeKey: "pk" } })
  await act(async () => fireEvent.press(screen.getByRole("button", { name: "Refresh" })))
  expect(paymentService.stripePublicKey).toBe("pk")
})
