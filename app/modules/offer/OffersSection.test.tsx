/*
 * Checks through the detail screen's section how many cards appear, when "View all" joins them and
 * what a press on it records.
 */
import { act, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { createOffer } from "@/models/offer/createOffer.fixture"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { consumableOfferDto, partialOfferDto } from "@/services/api/offer/offerDto.fixture"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { MoreOffersSection } from "./detail/MoreOffersSection"
import { OfferDetailScreenProvider } from "./ScreenOfferContext"

// The offer on screen is among the counted ones. One offer therefore leaves no others, four leave
// three without a button, and five leave four, of which three show beside the button.
test.each([
  [1, 0, false],
  [4, 3, false],
  [5, 3, true],
])("of %i offers of an owner, %i others show beside the one on screen", async (count, shown, hasViewAll) => {
  // Keys start at offer0, so the first one is the offer on screen.
  const others = Array.from({ length: count }, (_, index) => partialOfferDto(`offer${index}`))
  const { rootStore, offer } = await createOffer(consumableOfferDto("offer0"), {
    "post v5/companies/shop/offers": () => ({ data: others }),
  })
  await rootStore.offerStore.getOffersByCompany("shop")
  const record = jest.spyOn(logger, "record").mockResolvedValue()

  showTestScreen(
    () => (
      <ThemeWrapper>
        <RootStoreProvider value={rootStore}>
          <OfferDetailScreenProvider value={offer}>
            <MoreOffersSection offer={offer} />
          </OfferDetailScreenProvider>
        </RootStoreProvider>
      </ThemeWrapper>
    ),
    "companyOffers",
  )
  // Lets pending promises and the updates they cause settle before the cards are counted.
  await act(async () => {})
  expect(screen.queryAllByRole("button", { name: /^offer\d/ })).toHaveLength(shown)
  const viewAll = screen.queryByRole("button", { name: "View all" })
  expect(viewAll !== null).toBe(hasViewAll)
  if (!viewAll) return

  await userEvent.press(viewAll)
  // The press is recorded on the offer on screen, and the count is that of the whole list: 5, not
  // the 4 others or the 3 cards.
  expect(record).toHaveBeenLastCalledWith(
    expect.objectContaining({
      target: "offrs",
      entities: expect.objectContaining({ offerKey: "offer0" }),
      metadata: expect.objectContaining({ offer_count: count }),
    }),
    false,
  )
})
