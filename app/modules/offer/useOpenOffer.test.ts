/*
 * Checks that two presses in a row record and open an online offer's website once, even if the
 * record never finishes.
 */
import { createOffer } from "@/models/offer/createOffer.fixture"
import { isOnlineOffer } from "@/models/ModelsIndex"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { onlineOfferDto } from "@/services/api/offer/offerDto.fixture"
import { logger } from "@/utils/logger/LoggerIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useOpenOffer } from "./useOpenOffer"

jest.mock("@/platform/urlOpener/openUrl", () => ({ openUrl: jest.fn().mockResolvedValue(undefined) }))

test("the website opens once for a double press, however slow its record", async () => {
  const { offer } = await createOffer(onlineOfferDto("tv"))
  if (!isOnlineOffer(offer)) throw new Error("The offer came without its details")
  // This promise never settles, so code that awaited the record would never open the website.
  const record = jest.spyOn(logger, "record").mockReturnValue(new Promise(() => {}))

  const { result } = renderHookInScreen(() => useOpenOffer(offer))
  // Neither call is awaited, so the first has to open the website within the press itself to pass.
  void result.current()
  void result.current()
  expect(record).toHaveBeenCalledTimes(1)
  expect(record).toHaveBeenCalledWith(expect.objectContaining({ target: "offr_url" }), true)
  // Comparing the whole list of calls checks the address and the count at once.
  expect(jest.mocked(openUrl).mock.calls).toEqual([["https://shop.test"]])
})
