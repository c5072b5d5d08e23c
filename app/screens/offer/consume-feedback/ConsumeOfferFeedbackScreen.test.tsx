/*
 * Renders the feedback screen after a faked answer to the consume request, and checks the text on
 * show and the reset on closing. Each test goes through open, which redeems the offer before the
 * screen is mounted, so the screen finds the outcome in the store.
 */
import { act, screen } from "@testing-library/react-native"
import { SafeAreaProvider } from "react-native-safe-area-context"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { createOffer } from "@/models/offer/createOffer.fixture"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { consumableOfferDto } from "@/services/api/offer/offerDto.fixture"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { ConsumeOfferFeedbackScreen } from "./ConsumeOfferFeedbackScreen"

/**
 * With initial metrics the provider can render its children at once, without waiting for a native
 * measurement.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
}

const open = async (status: number, data?: unknown) => {
  const { rootStore, offer } = await createOffer(consumableOfferDto("coffee"), {
    "post v5/offers/coffee/consume": () => ({ status, data }),
  })
  await offer.consume()
  const testScreen = showTestScreen(() => (
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeWrapper>
        <RootStoreProvider value={rootStore}>
          <ConsumeOfferFeedbackScreen route={{ params: { offerKey: "coffee" } }} />
        </RootStoreProvider>
      </ThemeWrapper>
    </SafeAreaProvider>
  ))
  // Lets pending promises and the updates they cause settle before anything is asserted.
  await act(async () => {})
  return { offer, ...testScreen }
}

const refusal = (code: number) => ({ error: { code, message: "", metadata: null } })

// A refusal is told apart by its code: 0 and 1 have texts of their own, while 7 ends in the same
// general text as a 500 without a body.
test.each([
  [200, undefined, "Offer successfully redeemed"],
  [400, refusal(0), "Offer is no longer active"],
  [400, refusal(1), "You can redeem this offer again in "],
  [400, refusal(7), "Something went wrong while redeeming the offer"],
  [500, undefined, "Something went wrong while redeeming the offer"],
])("an answer %i %j shows as %j", async (status, data, text) => {
  await open(status, data)
  screen.getByText(text)
})

// Either way of closing has to trigger the reset. The status is checked to be error first, so that
// idle afterwards proves a change.
test.each(["leave", "dropRoute"] as const)("the offer can be redeemed again after %s", async (close) => {
  const { offer, ...testScreen } = await open(500)
  expect(offer.consumeStatus).toBe("error")
  await testScreen[close]()
  await act(async () => {})
  expect(offer.consumeStatus).toBe("idle")
})
