const NO_ADVERTISING_ID = "00000000-0000-0000-0000-000000000000"

export type TrackingAnswer = { isGranted: boolean; advertisingId: string | null }

type Parameters = [name: string, value: string | number][]

const buildUrl = (path: string, parameters: Parameters) => {
  const { serverUrl, placement, adId, creativeId } = __ENV__.INSURANCE_CAMPAIGN
  const all: Parameters = [["dc_trk_aid", adId], ["dc_trk_cid", creativeId], ...parameters]
  return `${serverUrl}/ddm/${path}/${placement}${all.map((parameter) => `;${parameter.join("=")}`).join("")}`
}

/** Whoever doesn't want to be tracked stays unnamed, even where the device would give its identifier. */
const getTrackingParameters = ({ isGranted, advertisingId }: TrackingAnswer): Parameters => [
  ["dc_lat", isGranted ? 0 : 1],
  ["dc_rdid", (isGranted && advertisingId) || NO_ADVERTISING_ID],
  ["tag_for_child_directed_treatment", 0],
]

/** Leads to the insurance partner, by way of its ad server. */
export const getPartnerClickUrl = (answer: TrackingAnswer) =>
  buildUrl("trackclk", [...getTrackingParameters(answer), ["dc_tdv", 1]])

/** Tells that ad server that somebody has seen the campaign. */
export const getPartnerImpressionUrl = (answer: TrackingAnswer) =>
  buildUrl("trackimp", [
    ["ord", Date.now()],
    ...getTrackingParameters(answer),
    ["tfua", ""],
    ["gdpr", ""],
    ["gdpr_consent", ""],
    ["ldc_tdv", 1],
  ])
