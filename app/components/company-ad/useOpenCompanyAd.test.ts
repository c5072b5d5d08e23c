/*
 * Runs the hook on an ad built through the real mapper and model, with navigation and URL opening
 * mocked, to check both ways a press can go.
 */
import { CompanyAdModel } from "@/models/company-ad/CompanyAdModel"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { companyAdDto } from "@/services/api/company-ad/companyAdDto.fixture"
import { companyAdMapper } from "@/services/api/company-ad/companyAdMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useOpenCompanyAd } from "./useOpenCompanyAd"

/**
 * Jest hoists the mock calls above this line, and lets their factories use outer variables whose
 * names start with "mock".
 */
const mockPush = jest.fn()
jest.mock("@/utils/navigation/usePush", () => ({ usePush: () => mockPush }))
jest.mock("@/platform/urlOpener/openUrl", () => ({ openUrl: jest.fn().mockResolvedValue(undefined) }))

const setup = (url: string | null) => {
  const ad = CompanyAdModel.create(companyAdMapper("feed")(companyAdDto("ad", { url })))
  return renderHookInScreen(() => useOpenCompanyAd(ad, { target: "bst" })).result
}

test("a link opens once for a double press, however slow its record", () => {
  // This promise never settles, so the link would never open if the press waited for its record.
  const record = jest.spyOn(logger, "record").mockReturnValue(new Promise(() => {}))
  const open = setup("https://bank.test")
  open.current()
  open.current()
  expect(jest.mocked(openUrl).mock.calls).toEqual([["https://bank.test"]])
  // The second press leaves no record either, as the guard stands before both.
  expect(record.mock.calls).toEqual([[expect.objectContaining({ action: "opn", target: "bst" }), true]])
})

test("an ad without a link leads to the company without waiting", () => {
  jest.spyOn(logger, "record").mockReturnValue(new Promise(() => {}))
  setup(null).current()
  expect(mockPush).toHaveBeenCalledWith("companyProfile", { companyKey: "bank" })
})
