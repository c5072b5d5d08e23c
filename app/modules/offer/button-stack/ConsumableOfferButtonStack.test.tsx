/*
 * Presses the button repeatedly and counts the requests, to show that a result must be reset
 * before the offer can be redeemed again.
 */
import { act, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { createOffer } from "@/models/offer/createOffer.fixture"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { consumableOfferDto } from "@/services/api/offer/offerDto.fixture"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { OfferButtonStack } from "./OfferButtonStack"

test("a second press on the button redeems nothing while the answer to the first is shown", async () => {
  const consume = jest.fn(() => ({}))
  const { rootStore, offer } = await createOffer(consumableOfferDto("coffee"), {
    "post v5/offers/coffee/consume": consume,
  })
  // The route named at the end is the one that the button stack opens once a result is there.
  showTestScreen(
    () => (
      <ThemeWrapper>
        <RootStoreProvider value={rootStore}>
          <OfferButtonStack offer={offer} />
        </RootStoreProvider>
      </ThemeWrapper>
    ),
    "consumeOfferFeedback",
  )
  const press = () => userEvent.press(screen.getByRole("button", { name: "Redeem" }))
  // The first press ends in "done"; the second finds a status other than "idle" and posts nothing.
  await press()
  await press()
  expect([offer.consumeStatus, consume.mock.calls.length]).toEqual(["done", 1])

  // Back at "idle", the third press makes the second request.
  act(() => offer.resetConsumeState())
  await press()
  expect(consume).toHaveBeenCalledTimes(2)
})
