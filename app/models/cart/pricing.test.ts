/*
 * Tests what a ticket cart costs and offers while memberships, discount codes and the organiser's
 * changes come in, along with the helpers for releases, sorting and the stepper. The cart tests
 * open a checkout at a price of 10,000 and then change the world around it with join and sell. The
 * cart is never opened anew, so each expectation also shows that an open cart follows such
 * changes, or holds still during a purchase.
 */
import { activityDto, membershipTypeDto, ticketTypeDto } from "@/services/api/activity/activityDto.fixture"
import { activityMapper } from "@/services/api/activity/activityMapper"
import { partialMembershipTypeMapper } from "@/services/api/membership/partialMembershipTypeMapper"
import { Time } from "@/utils/Time"

import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import { RootStoreModel } from "../root-store/RootStoreModel"
import { compareEntryCategories } from "./compareEntryCategories"
import { getRelease } from "./getRelease"
import { getStepperState } from "./getStepperState"
import { isTicketCart } from "./TicketCartModel"

/**
 * A fixed discount is in the unit of the price, a percentage is not: for a price of 10,000, both
 * 10 percent and a fixed 1,000 take off 1,000.
 */
const memberPrice = (membershipTypeKey: string, discount: number, discountType: "fixed" | "percentage") => ({
  membershipTypeDiscountKey: `${membershipTypeKey} price`,
  ...{ discount, discountType, membershipType: membershipTypeDto(membershipTypeKey) },
})

/**
 * A start date of 0 lies long in the past, so the tickets are on sale unless a test passes a later
 * one.
 */
const openCheckout = (startDate = 0) => {
  const { environment } = fakeEnvironment({
    "post /v3/purchase/init": () => ({ data: { cartKey: "reservation" } }),
    "put /v3/purchase/cancel": () => ({}),
    "get /v3/activities/activity/concert/discounts-by-code": () => ({
      data: [
        {
          discountCodeKey: "code",
          discount: 1000,
          discountType: "fixed",
          ticketTypeKeys: ["standard", "gone"],
        },
      ],
    }),
  })
  const { activityStore, cartStore, membershipStore } = RootStoreModel.create(initialState, environment)
  const join = (key: string) =>
    membershipStore.addMembershipType(partialMembershipTypeMapper()(membershipTypeDto(key, "active"))!)
  // The order matters: choir and orchestra are worth the same, and the tie goes to the one listed
  // first. Only the union's 2,000 is better.
  const membershipTypeDiscounts = [
    memberPrice("choir", 10, "percentage"),
    memberPrice("orchestra", 1000, "fixed"),
    memberPrice("union", 2000, "fixed"),
  ]
  // Another ticket type may have the very same discounts.
  const ticketTypes = ["standard", "balcony"].map((ticketTypeKey) =>
    ticketTypeDto({ ticketTypeKey, price: 10_000, membershipTypeDiscounts, startDate }),
  )
  // The activity keeps its key, so selling again updates the one that the open cart belongs to.
  const sell = (types = ticketTypes) =>
    activityStore.addActivity(activityMapper()(activityDto({ ticketTypes: types })))
  sell()
  cartStore.setTicketCart("checkout", activityStore.activityByKey("concert")!)
  const cart = cartStore.cartByKey("checkout")
  if (!isTicketCart(cart)) throw new Error("No ticket cart")
  return { cart, join, sell, category: cart.entryCategoryMap.get("standard")! }
}

test("the best price applies: among equals the first membership's, and a membership's before a code's", async () => {
  const { cart, category, join, sell } = openCheckout()
  expect([category.netPrice, category.discountDto]).toEqual([10_000, null])
  await cart.checkDiscountCode({ discountCode: "ENCORE" })
  // Entering the same code twice must not take it off twice: the price is 9,000, not 8,000.
  await cart.checkDiscountCode({ discountCode: "ENCORE" })
  expect([category.netPrice, category.discountDto?.discountCodeKey]).toEqual([9000, "code"])

  // The orchestra's 1,000 equals the code's, and the membership wins the tie.
  join("orchestra")
  expect(category.discountDto?.membershipTypeDiscountKey).toBe("orchestra price")
  // The choir was joined later but is listed earlier, and that decides.
  join("choir")
  expect(category.discountDto?.membershipTypeDiscountKey).toBe("choir price")
  join("union")
  expect([category.netPrice, category.discountedAmount]).toEqual([8000, 2000])

  // Without discounts for members, the code is the best that is left, although all three
  // memberships remain.
  sell([ticketTypeDto({ price: 10_000, membershipTypeDiscounts: null })])
  expect([category.netPrice, category.discountDto?.discountCodeKey]).toEqual([9000, "code"])
})

test("what changes a price after the press doesn't change what the buyer is asked to pay", async () => {
  const { cart, category, join, sell } = openCheckout()
  category.setQuantity(2)
  const check = cart.checkDiscountCode({ discountCode: "ENCORE" })
  // The purchase starts before the code's reply is in. From here on the price must stay at two
  // times 10,000, whatever the code, the new membership or the withdrawn ticket types would make
  // of it.
  void cart.purchase(undefined)
  await check
  join("union")
  sell([])
  expect(cart.calculatedSum).toBe(20_000)
  expect(cart.cartSummary).toMatchObject([{ grossPrice: 20_000, discount: 0 }])

  // For the next try, the best price applies again.
  sell()
  cart.cancelCurrentPurchase()
  // Two tickets at 8,000 each: the union's discount beats that of the code.
  expect(cart.calculatedSum).toBe(16_000)
})

test("nobody takes more tickets than the limit, or fewer than none", () => {
  const { category } = openCheckout()
  // Ten is cut down to the limit of two, and -1 is raised to none. Removing an entry from an empty
  // category leaves it at none as well.
  const counts = [10, 1, -1].map((quantity) => {
    category.setQuantity(quantity)
    return category.numberOfEntries
  })
  category.removeEntry()
  expect([...counts, category.numberOfEntries]).toEqual([2, 1, 0, 0])
})

// Both ends of the ten minutes are excluded: exactly ten minutes before the release is too early,
// and the release itself is too late.
test.each([
  [10 * Time.MINUTE, false],
  [10 * Time.MINUTE - 1, true],
  [1, true],
  [0, false],
])("with %i ms to the release, an automatic reservation is possible: %s", (timeLeft, isPossible) => {
  jest.useFakeTimers()
  const { cart, category } = openCheckout(Date.now() + Time.DAY)
  category.addEntry()
  // The faked clock stands still between the two readings, so the release is exactly timeLeft
  // away.
  jest.setSystemTime(Date.now() + Time.DAY - timeLeft)
  expect(cart.canAutoReserveTickets).toBe(isPossible)

  cart.setWillAutoReserveTickets()
  expect(cart.willAutoReserveTicketsAt).toEqual(category.ticketType?.startDate)
  cart.setSelling()
  expect(cart.availability).toEqual({ date: null, status: "selling" })
  // What isn't in the cart may have a release of its own.
  expect(cart.entryCategoryMap.get("balcony")?.availability.status).toBe("pending")
  jest.useRealTimers()
})

test("the latest release to come counts", () => {
  const at = (time: number) => new Date(time)
  // The 9 is later than the 3 but already selling, so it doesn't count.
  expect(
    getRelease([
      { date: at(2), status: "pending" },
      { date: at(3), status: "pending" },
      { date: at(9), status: "selling" },
    ]),
  ).toEqual({ date: at(3), status: "pending" })
})

test("what can be bought comes first, then the names decide", () => {
  // Eligibility weighs more than status: A is selling and still comes last. Among the eligible,
  // selling comes before pending, sold-out and expired, and the name only settles the tie between
  // D and E.
  const categories = [
    { accountIsEligible: false, status: "selling", name: "A" },
    { accountIsEligible: true, status: "expired", name: "B" },
    { accountIsEligible: true, status: "sold-out", name: "C" },
    { accountIsEligible: true, status: "selling", name: "E" },
    { accountIsEligible: true, status: "selling", name: "D" },
    { accountIsEligible: true, status: "pending", name: "F" },
  ] as const
  expect(
    [...categories]
      .sort(compareEntryCategories)
      .map(({ name }) => name)
      .join(""),
  ).toBe("DEFCBA")
})

/**
 * With questions and a payment there are 3 + 1 + 1 = 5 steps, with neither only 3. The last step
 * is therefore 4 or 2.
 */
const paid = { shouldProcessPayment: true, noFreeTickets: true, allTicketTypesHasRequestedInfo: true }
const free = { shouldProcessPayment: false, noFreeTickets: false, allTicketTypesHasRequestedInfo: false }
test.each([
  ["reserving a paid ticket", { ...paid, purchaseStatus: "idle" }, 2, 5],
  ["paying", { ...paid, purchaseStatus: "done" }, 3, 5],
  ["a paid ticket", { ...paid, purchaseStatus: "done", checkoutCompleted: true }, 4, 5],
  ["reserving a free ticket", { ...free, purchaseStatus: "error" }, 1, 3],
  ["a free ticket", { ...free, purchaseStatus: "done", checkoutCompleted: true }, 2, 3],
] as const)("the stepper when it comes to %s", (_, checkout, currentStep, totalStepCount) => {
  const state = getStepperState({ checkoutCompleted: false, hasItems: true, ...checkout })
  expect(state).toEqual({ currentStep, totalStepCount })
})

test("an answer no longer counts once the organiser has taken its question away", () => {
  const { cart, category, sell } = openCheckout()
  const drink = (id: string) => ({
    ...{ type: "CHECKBOX" as const, id, index: 0, priceIncrement: 500, question: "A drink?" },
  })
  sell([ticketTypeDto({ requestedInfo: [drink("beer"), drink("cider")] })])
  category.setQuantity(1)
  const questions = category.requestedInfoList.map(({ requestedInfo }) => requestedInfo)
  // The inner key 0 is the position of the ticket among those of its type, here the only one.
  const fields = questions.map((question) => [question.id, { 0: { ...question, isChecked: true } }])
  cart.setRequestedInfoAnswers({ standard: Object.fromEntries(fields) })
  // Two ticked boxes at 500 each come on top of 10,000. The answers are set just this once, and
  // what follows changes only the questions.
  expect(cart.calculatedSum).toBe(11_000)

  sell([ticketTypeDto({ requestedInfo: [drink("cider")] })])
  expect(cart.calculatedSum).toBe(10_500)
  expect(cart.requestedTickets[0]!.requestedInfoAnswers).toMatchObject([{ id: "cider" }])
  sell([ticketTypeDto()])
  expect([cart.calculatedSum, cart.requestedTickets[0]!.requestedInfoAnswers]).toEqual([10_000, []])
})

test("answers follow the prices and options of their questions", () => {
  const { cart, category, sell } = openCheckout()
  // Sells the ticket again with the same question, whose options and prices are those given. The
  // question keeps its id, so an answer can be matched to it.
  const sellWith = (prices: Record<string, number>) => {
    const options = Object.entries(prices).map(([id, priceIncrement], index) => ({
      ...{ id, index, label: id, priceIncrement },
    }))
    const question = {
      type: "MULTI_CHOICE" as const,
      id: "meal",
      index: 0,
      isRequired: true,
      question: "Meal?",
    }
    sell([ticketTypeDto({ requestedInfo: [{ ...question, options }] })])
  }
  sellWith({ soup: 1000, salad: 2000 })
  category.setQuantity(1)
  const question = category.requestedInfoList[0]!.requestedInfo
  if (!("options" in question)) throw new Error("No options")
  cart.setRequestedInfoAnswers({
    standard: { meal: { 0: { ...question, selectedOption: question.options[1]! } } },
  })
  // The salad adds 2,000. The sum counts as new only after the organiser has changed it, not
  // through the buyer's own answer.
  expect([cart.calculatedSum, cart.hasNewSum]).toEqual([12_000, false])

  sellWith({ soup: 1000, salad: 2500 })
  expect([cart.calculatedSum, cart.hasNewSum]).toEqual([12_500, true])
  sellWith({ soup: 1000 })
  // With the salad gone, the answer costs nothing and no longer satisfies the required question,
  // so the buyer has to choose again.
  expect([cart.calculatedSum, cart.hasMissingRequiredInfo]).toEqual([10_000, true])
})
