/*
 * Sends one page of readable, broken and unknown items through the real readers and checks that
 * only the unusable parts are lost. The results, their order and the reports are all compared.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { companyAdDto } from "../company-ad/companyAdDto.fixture"
import { postDto } from "../post/postDto.fixture"
import { feedReducer } from "./feedReducer"

test("one bad item, or one bad record of a carousel, doesn't cost the others", () => {
  // The spy silences the reporter and keeps its calls for the last check.
  const reportError = jest.spyOn(crashReporter, "reportError").mockReturnValue()
  const { feedItems, companyAds, files, companies } = feedReducer({
    items: [
      { type: "post_created", data: { postKey: "quiz", files: "none" } },
      { type: "post_created", data: postDto({ files: [{ fileKey: "f", image: null } as never] }) },
      { type: "company_promotion", data: { companyKey: "without-profile" } },
      { type: "user_survey", data: {} },
      { type: "toString", data: {} },
      {
        type: "company_ad_carousel",
        data: [companyAdDto("a"), { companyAdKey: "broken" }, companyAdDto("b")],
      },
      { type: "company_ad", data: companyAdDto("c") },
    ],
  })

  expect(feedItems).toEqual([
    { key: "post_createdpost", type: "post_created", post: "post" },
    { key: "company_ad_carousel", type: "company_ad_carousel", companyAds: ["a", "b"] },
    { key: "company_adc", type: "company_ad", companyAd: "c" },
  ])
  expect(companyAds.map(({ key, placement }) => [key, placement])).toEqual([
    ["a", "carousel"],
    ["b", "carousel"],
    ["c", "feed"],
  ])
  // The one file had no image and the one company no profile, so neither list gets anything.
  expect([files, companies]).toEqual([[], []])
  // Three reports, in the order of the items: the post with files "none", the file without an
  // image and the carousel's broken ad. The company without a profile, "user_survey" and
  // "toString" are left out silently.
  expect(reportError.mock.calls.map(([, tag]) => tag)).toEqual([
    "Error while parsing feed item of type: post_created",
    "bad-data",
    "bad-data",
  ])
})
