/*
 * Plays the viewable rows of a list to the hook and reads from the logger which ads were recorded.
 * What counts is the change from one call to the next, along with the return of the screen.
 */
import { type CompanyAd, CompanyAdModel, isCompanyAd } from "@/models/company-ad/CompanyAdModel"
import { companyAdDto } from "@/services/api/company-ad/companyAdDto.fixture"
import { companyAdMapper } from "@/services/api/company-ad/companyAdMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useRowImpressions } from "./useRowImpressions"

const createAd = (key: string) => CompanyAdModel.create(companyAdMapper("feed")(companyAdDto(key)))

test("records an ad each time that it comes into view, by scrolling or with its screen", () => {
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  const seen = () => record.mock.calls.map(([{ entities }]) => entities?.companyAdKey)
  const [bank, bakery] = [createAd("bank"), createAd("bakery")]
  // The callback picks what is recorded: an ad stands for itself, while null for "CAREER_ADS"
  // leaves nothing to record.
  const screen = renderHookInScreen(() =>
    useRowImpressions((item: CompanyAd | "CAREER_ADS") => (isCompanyAd(item) ? item : null)),
  )
  const show = (...items: (CompanyAd | "CAREER_ADS")[]) => {
    const tokens = items.map((item, index) => {
      const key = typeof item === "string" ? item : item.key
      return { item, key, index, isViewable: true, timestamp: 0 }
    })
    screen.result.current({ viewableItems: tokens })
  }

  show("CAREER_ADS", bank)
  show("CAREER_ADS", bank, bakery)
  // The bank scrolls away, which records nothing but lets it count anew later.
  show(bakery)
  expect(seen()).toEqual(["bank", "bakery"])

  screen.cover()
  // The row in view when the screen returns counts as seen again, here the bakery alone.
  screen.uncover()
  expect(seen()).toEqual(["bank", "bakery", "bakery"])

  // The bakery has stayed in view, so just the bank is added.
  show(bank, bakery)
  expect(seen()).toEqual(["bank", "bakery", "bakery", "bank"])
})
