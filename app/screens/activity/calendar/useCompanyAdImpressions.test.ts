import type { CompanyAd } from "@/models/placeholders"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useCompanyAdImpressions } from "./useCompanyAdImpressions"

test("records an ad each time that it comes into view, by scrolling or with its screen", () => {
  const seen: string[] = []
  const createAd = (key: string) =>
    ({ key, recordImpression: () => void seen.push(key) }) as Partial<CompanyAd> as CompanyAd
  const [bank, bakery] = [createAd("bank"), createAd("bakery")]
  const screen = renderHookInScreen(useCompanyAdImpressions)
  const scroll = (item: CompanyAd | "CAREER_ADS", isViewable: boolean) =>
    screen.result.current({ changed: [{ item, isViewable, key: "", index: 0, timestamp: 0 }] })

  scroll("CAREER_ADS", true)
  scroll(bank, true)
  scroll(bakery, true)
  scroll(bank, false)
  expect(seen).toEqual(["bank", "bakery"])

  screen.cover()
  screen.uncover()
  expect(seen).toEqual(["bank", "bakery", "bakery"])

  scroll(bank, true)
  expect(seen).toEqual(["bank", "bakery", "bakery", "bank"])
})
