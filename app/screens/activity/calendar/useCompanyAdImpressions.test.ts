/*
 * Runs the hook within a test screen, feeds it changes of visibility by hand and compares the keys
 * of the ads that reach the logger, whose record method is stubbed.
 */
import type { CompanyAd } from "@/models/ModelsIndex"
import { CompanyAdModel } from "@/models/company-ad/CompanyAdModel"
import { companyAdDto } from "@/services/api/company-ad/companyAdDto.fixture"
import { companyAdMapper } from "@/services/api/company-ad/companyAdMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useCompanyAdImpressions } from "./useCompanyAdImpressions"

const createAd = (key: string) => CompanyAdModel.create(companyAdMapper("feed")(companyAdDto(key)))

test("records an ad each time that it comes into view, by scrolling or with its screen", () => {
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  const seen = () => record.mock.calls.map(([{ entities }]) => entities?.companyAdKey)
  const [bank, bakery] = [createAd("bank"), createAd("bakery")]
  const screen = renderHookInScreen(useCompanyAdImpressions)
  const scroll = (item: CompanyAd | "CAREER_ADS", isViewable: boolean) =>
    screen.result.current({ changed: [{ item, isViewable, key: "", index: 0, timestamp: 0 }] })

  // A module name is no ad, so it must add nothing to the recorded keys.
  scroll("CAREER_ADS", true)
  scroll(bank, true)
  scroll(bakery, true)
  scroll(bank, false)
  expect(seen()).toEqual(["bank", "bakery"])

  // The bank has scrolled out by now, so the return to the screen repeats the bakery alone.
  screen.cover()
  screen.uncover()
  expect(seen()).toEqual(["bank", "bakery", "bakery"])

  // Coming into view once more after having left it, the bank is recorded anew.
  scroll(bank, true)
  expect(seen()).toEqual(["bank", "bakery", "bakery", "bank"])
})
