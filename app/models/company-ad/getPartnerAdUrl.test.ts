/*
 * Checks the click and impression addresses for each answer to the tracking question, down to the
 * order of their parameters.
 */
import { getPartnerClickUrl, getPartnerImpressionUrl } from "./getPartnerAdUrl"

const ID = "e9228286-4c4e-4789-9d95-15827dcb291b"
const NO_ID = "00000000-0000-0000-0000-000000000000"

// The third row passes an identifier along with a refusal: it must not show up in the address.
test.each([
  ["an allowed", { isGranted: true, advertisingId: ID }, `dc_lat=0;dc_rdid=${ID}`],
  ["a missing", { isGranted: true, advertisingId: null }, `dc_lat=0;dc_rdid=${NO_ID}`],
  ["a refused", { isGranted: false, advertisingId: ID }, `dc_lat=1;dc_rdid=${NO_ID}`],
])("tells the ad server of %s advertising identifier", (_, answer, expected) => {
  // Fixed, because the impression address carries the time as ord.
  jest.spyOn(Date, "now").mockReturnValue(17)
  const campaign = "N379402.5149260KIVOSE/B30169029.381907127;dc_trk_aid=572958660;dc_trk_cid=194861317"
  expect(getPartnerClickUrl(answer)).toMatch(
    new RegExp(`/ddm/trackclk/${campaign};${expected};tag_for_child_directed_treatment=0;dc_tdv=1$`),
  )
  expect(getPartnerImpressionUrl(answer)).toMatch(
    new RegExp(
      `/ddm/trackimp/${campaign};ord=17;${expected};tag_for_child_directed_treatment=0;tfua=;gdpr=;gdpr_consent=;ldc_tdv=1$`,
    ),
  )
})
