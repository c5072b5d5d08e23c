/*
 * Checks a single offer against faked answers and a clock that stands still at `NOW`. The first
 * tests compare labels and distances with tables of inputs. The later ones play through
 * redemptions: they swap the entries of `responders` between presses, move the clock, and look at
 * the status, the requests sent and the time that is kept. Each test makes its own offer, so
 * nothing carries over.
 */
import type { PartialOfferDto } from "@/services/api/offer/OfferDto"
import { consumableOfferDto } from "@/services/api/offer/offerDto.fixture"
import { offerMapper } from "@/services/api/offer/offerMapper"
import { Time } from "@/utils/Time"

import { heldReply } from "../helpers/fakeEnvironment"
import { createOffer } from "./createOffer.fixture"
import { isConsumableOffer } from "./OfferModel"

/**
 * Months count from 0, so this is noon on Wednesday 15 May 2024. It is local time, which keeps the
 * expected labels the same in any time zone.
 */
const NOW = new Date(2024, 4, 15, 12)
const after = (time: number) => NOW.getTime() + time

// Only `Date.now` is held. A bare `new Date()` would still give the real time.
beforeEach(() => void jest.spyOn(Date, "now").mockReturnValue(NOW.getTime()))
afterEach(() => jest.restoreAllMocks())

// The label covers the last 24 hours with the limit included: one millisecond more and it is gone.
// Whole hours are rounded down, so 90 minutes read as 1 hour.
test.each([
  [null, null, null],
  [after(-1), null, "Expired"],
  [after(30 * Time.MINUTE), "Ending in less than 1 hour!", null],
  [after(90 * Time.MINUTE), "Ending in 1 hour!", null],
  [after(Time.DAY), "Ending in 24 hours!", null],
  [after(Time.DAY + 1), null, null],
])("an offer that ends at %p", async (endDate, endingSoonLabel, expiredLabel) => {
  const { offer } = await createOffer(consumableOfferDto("coffee", { endDate }))
  expect(offer).toMatchObject({ endingSoonLabel, expiredLabel })
})

// Redeemed at 11:00 with a wait of 24 hours leaves 23 hours, so the hour is shown. Redeemed at
// 13:00 it leaves 25, so only the date is. The last row lies in another year, which adds the year
// to the redemption, and its wait is long over, yet the label stays.
test.each([
  [null, 60, null, null],
  [after(-Time.HOUR), 0, null, "Last redeemed at 15 May, 11:00"],
  [after(-Time.HOUR), 2 * 60, "Redeemable again at 13:00", "Last redeemed at 15 May, 11:00"],
  [after(-Time.HOUR), 24 * 60, "Redeemable again at Thu 16 May, 11:00", "Last redeemed at 15 May, 11:00"],
  [after(Time.HOUR), 24 * 60, "Redeemable again at Thu 16 May, 2024", "Last redeemed at 15 May, 13:00"],
  [
    new Date(2023, 11, 31, 9).getTime(),
    60,
    "Redeemable again at Sun 31 Dec, 10:00",
    "Last redeemed at 31 Dec 23, 09:00",
  ],
])(
  "redeemed at %p, with a wait of %i minutes",
  async (lastConsume, consumeWaitMinutes, consumableAtLabel, lastConsumedAtLabel) => {
    const dto = { ...consumableOfferDto("coffee"), lastConsume, consumeWaitMinutes }
    const { offer } = await createOffer(dto)
    if (!isConsumableOffer(offer)) throw new Error("The offer came without its details")
    expect(offer.details.consumeMethod).toMatchObject({ consumableAtLabel, lastConsumedAtLabel })
  },
)

/**
 * All places lie on the same meridian as the user, so the latitude alone sets the distance.
 */
const place = (locationKey: string, latitude: number) => ({
  locationKey,
  address: locationKey,
  latitude,
  longitude: 0,
  label: null,
})
/**
 * One kilometre in degrees of latitude, as a degree is about 111.195 km long.
 */
const KILOMETRE = 1 / 111.195

// The label rounds up to the next kilometre, so 4.2 gives "< 5km", and 5.2 is too far to be told.
// Only the closest place moves to the front: "c" is nearer than "a" but stays behind it.
test.each<[string, PartialOfferDto["locations"], string | null, string[]]>([
  ["none", [], null, []],
  ["one near by", [place("a", 0.4 * KILOMETRE)], "< 1km", ["a"]],
  ["several", [place("a", 9), place("b", 4.2 * KILOMETRE), place("c", 8)], "< 5km", ["b", "a", "c"]],
  ["only far ones", [place("a", 5.2 * KILOMETRE)], null, ["a"]],
])("places: %s", async (_, locations, distanceOrExpiredLabel, order) => {
  const { rootStore, offer } = await createOffer(consumableOfferDto("coffee", { locations }))
  // Without the user's position there is no distance to tell.
  expect(offer.distanceOrExpiredLabel).toBeNull()

  rootStore.userLocation.setCoordinates({ latitude: 0, longitude: 0 })
  expect(offer.distanceOrExpiredLabel).toBe(distanceOrExpiredLabel)
  expect(offer.sortedLocations.map(({ key }) => key)).toEqual(order)
})

test("a refresh leaves the dialog open in which the student is typing", async () => {
  const dto = consumableOfferDto("coffee", { requiresStudentVerification: true })
  const { rootStore, offer } = await createOffer(dto)
  offer.setShowVerifyStudentDialog(true)
  rootStore.offerStore.addOffer(offerMapper({ ...dto, title: "New" }), "offr_detl")
  expect(offer).toMatchObject({ title: "New", showVerifyStudentDialog: true })
})

test("details that were asked for before the student redeemed the offer don't open it again", async () => {
  const path = "get /v5/offers/coffee"
  const { rootStore, offer, responders } = await createOffer(consumableOfferDto("coffee"), {
    "post v5/offers/coffee/consume": () => ({}),
  })
  // The answer is held back until `send`, so the load starts before the redemption and ends after
  // it.
  const refresh = heldReply()
  responders[path] = refresh.responder
  const load = rootStore.offerStore.getOffer("coffee")
  await offer.consume()
  refresh.send({ data: consumableOfferDto("coffee") })
  await load
  expect(offer.details?.consumeMethod).toMatchObject({ lastConsume: expect.any(Date) })
})

// The third row has the server note 10:00 for a press at 12:00 on the phone. By the phone's clock
// the wait of 60 minutes would be over at 11:00, yet the second press must not redeem again.
test.each([
  ["at the till", 24 * 60, Time.MINUTE, 1, NOW],
  ["at the till, where nobody has to wait", null, Time.MINUTE, 1, NOW],
  ["at the till, with the phone's clock ahead", 60, Time.MINUTE, 1, new Date(after(-2 * Time.HOUR))],
  ["when it may be redeemed anew", 24 * 60, 25 * Time.HOUR, 2, NOW],
])(
  "a redemption whose answer got lost in an outage, pressed again %s",
  async (_, consumeWaitMinutes, later, sent, serverTime) => {
    const dto = { ...consumableOfferDto("coffee"), lastConsume: after(-30 * Time.DAY), consumeWaitMinutes }
    const { rootStore, offer, requests, responders } = await createOffer(dto)
    const offerPath = "get /v5/offers/coffee"
    // The server's record can't be read either, so nothing shows that the redemption went through.
    responders[offerPath] = undefined
    await offer.consume()
    expect(offer.consumeStatus).toBe("error")

    responders[offerPath] = () => ({ data: { ...dto, lastConsume: serverTime.getTime() } })
    responders["post v5/offers/coffee/consume"] = () => ({})
    // Brings the server's record of the first press into the store before the second press.
    await rootStore.offerStore.getOffer("coffee")
    jest.mocked(Date.now).mockReturnValue(after(later))
    await offer.consume()
    expect(offer.consumeStatus).toBe("done")
    // Both presses are counted, so 1 means that the second was settled without another redemption.
    expect(requests.filter((request) => request.endsWith("/consume"))).toHaveLength(sent)
    if (sent === 1) expect(offer.details?.consumeMethod).toMatchObject({ lastConsume: serverTime })
  },
)

test("with the phone's clock behind, a redemption is no proof of the next one, which failed", async () => {
  const consumePath = "post v5/offers/coffee/consume"
  // Without a wait the offer may be redeemed again at once, so a second press is a new redemption.
  const dto = { ...consumableOfferDto("coffee"), consumeWaitMinutes: null }
  const { offer, responders } = await createOffer(dto, { [consumePath]: () => ({}) })
  const redeemAt = (lastConsume: number) => {
    responders["get /v5/offers/coffee"] = () => ({ data: { ...dto, lastConsume } })
  }
  await offer.consume()
  // The server notes 12:00:05 for a press at 12:00:00 on the phone. The later time must not pass
  // for a second redemption.
  redeemAt(after(5 * Time.SECOND))

  jest.mocked(Date.now).mockReturnValue(after(Time.MINUTE))
  responders[consumePath] = () => ({ status: 500 })
  await offer.consume()
  expect(offer.consumeStatus).toBe("error")

  // The redemption is noted before the request fails, so the record now says 12:01:05 and proves
  // that this press worked.
  responders[consumePath] = () => {
    redeemAt(after(Time.MINUTE + 5 * Time.SECOND))
    return { status: 500 }
  }
  await offer.consume()
  expect(offer.consumeStatus).toBe("done")
})
