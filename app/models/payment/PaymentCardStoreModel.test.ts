/*
 * Runs the card store on a fake environment that starts with two cards and whose replies a test
 * can swap or hold back. The tests follow the list through failed loads, through deletions with
 * different answers, and through a load that overlaps a deletion.
 */
import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { PaymentCardStoreModel } from "./PaymentCardStoreModel"

const GET = "get /v3/stripe/cards"
const DELETE = "delete /v3/stripe/cards/card/visa"
const visa = { cardKey: "visa", brand: "visa", last4: "4242" }
const mastercard = { cardKey: "mastercard", brand: "mastercard", last4: "4444" }

const open = async () => {
  const fake = fakeEnvironment({ [GET]: () => ({ data: [visa, mastercard] }) })
  const store = PaymentCardStoreModel.create({}, fake.environment)
  await store.getPaymentCards()
  return { ...fake, store, keys: () => store.paymentCards.map(({ key }) => key) }
}

beforeEach(() => void jest.spyOn(console, "warn").mockImplementation())
afterEach(() => jest.restoreAllMocks())

test("a card that can't be read, or a failure, leaves an empty list", async () => {
  const { keys, responders, store } = await open()
  expect(keys()).toEqual(["visa", "mastercard"])
  // One card without its digits fails the whole load, so not even the readable card stays.
  responders[GET] = () => ({ data: [visa, { ...mastercard, last4: undefined }] })
  await store.getPaymentCards()
  expect([store.hasCards, store.getPaymentCardsStatus]).toEqual([false, "error"])
})

// After a 404 the card is gone as well and leaves the list; after a 500 it may still exist, so it
// stays.
test.each([
  [200, ["mastercard"]],
  [404, ["mastercard"]],
  [500, ["visa", "mastercard"]],
])("a deletion that is answered with %s leaves %s", async (status, left) => {
  const { keys, responders, store } = await open()
  responders[DELETE] = () => ({ status })
  await store.deletePaymentCard(store.paymentCards[0]!)
  expect(keys()).toEqual(left)
})

test("a list from before the deletion doesn't bring the card back", async () => {
  const { keys, responders, store } = await open()
  const list = heldReply()
  responders[GET] = list.responder
  responders[DELETE] = () => ({})
  // Asked for before the deletion and answered after it, so this list still has visa. The store
  // drops it by the keys it has deleted.
  const loading = store.getPaymentCards()
  await store.deletePaymentCard(store.paymentCards[0]!)
  list.send({ data: [visa, mastercard] })
  await loading
  expect(keys()).toEqual(["mastercard"])
})
