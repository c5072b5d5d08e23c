/*
 * Sets up a root store on a fake server, with one activity and an open ticket cart, and hands
 * tests the means to steer both. Requests for a status get whatever reply was set last, so a test
 * calls answer, forget or fail before the request that it is meant for. A restart builds a second
 * store from the saved carts but keeps the same server, whose count of reservations runs on.
 */
import { CancelToken } from "apisauce"
import { getSnapshot } from "mobx-state-tree"

import { activityDto, ticketTypeDto } from "@/services/api/activity/activityDto.fixture"
import { activityMapper } from "@/services/api/activity/activityMapper"
import { Time } from "@/utils/Time"

import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import { RootStoreModel } from "../root-store/RootStoreModel"
import { isTicketCart } from "./TicketCartModel"

export const INIT = "post /v3/purchase/init"
export const STATUS = "post /v3/purchase/status"
export const CANCEL = "put /v3/purchase/cancel"

export const { token } = CancelToken.source()
export const paymentIntentParams = {
  stripeCustomerId: "cus_ada",
  stripeCustomerEphemeralKey: "ek_hush",
  paymentIntentClientSecret: "pi_hush",
}
export const statusReply = (status: string, fields = {}) => ({ data: { status, error: null, ...fields } })

/** For tests: a cart with two tickets, and a server that numbers its reservations. */
export const openCheckout = (startDate = Date.now() - Time.HOUR) => {
  let reservations = 0
  let reply: object = statusReply("initiated")
  const fake = fakeEnvironment({
    [INIT]: () => ({ data: { cartKey: `reservation ${++reservations}` } }),
    // The reply is looked up at each request, so a change applies from the next one on.
    [STATUS]: () => reply,
    [CANCEL]: (body) => {
      cancelled.push((body as { cartKey: string }).cartKey)
      return {}
    },
    "get /v4/tickets/by-activity": () => ({ data: [] }),
  })
  // The handler above may use this list although it is declared later, as it runs only once a
  // request is made.
  const cancelled: string[] = []

  const rootStore = RootStoreModel.create(initialState, fake.environment)
  const { activityStore, cartStore } = rootStore
  const ticketTypes = [ticketTypeDto({ startDate })]
  const addActivity = (types = ticketTypes, stores = rootStore, activityKey = "concert") =>
    stores.activityStore.addActivity(activityMapper()(activityDto({ activityKey, ticketTypes: types })))
  addActivity()
  const openCart = (key: string) => {
    cartStore.setTicketCart(key, activityStore.activityByKey("concert")!)
    const cart = cartStore.cartByKey(key)
    if (!isTicketCart(cart)) throw new Error("No ticket cart")
    cart.entryCategoryMap.get("standard")!.setQuantity(2)
    return cart
  }
  const cart = openCart("checkout")

  /** What the next run of the app begins with. */
  const restart = () => {
    // The round trip through JSON leaves only what can be saved as text. Activities aren't part of
    // it: a test that needs them in the new store passes that store to addActivity.
    const saved = JSON.parse(JSON.stringify(getSnapshot(cartStore)))
    return RootStoreModel.create({ ...initialState, cartStore: saved }, fake.environment)
  }

  return {
    ...fake,
    restart,
    addActivity,
    cancelled,
    cart,
    openAnother: () => openCart("another checkout"),
    rootStore,
    // This reads the first store, even after a restart.
    getNews: () => cartStore.orderWithNews?.state,
    count: (key: string) => fake.requests.filter((request) => request === key).length,
    answer: (status: string, fields?: object) => (reply = statusReply(status, fields)),
    forget: () => (reply = { status: 404 }),
    fail: () => (reply = { status: 500 }),
  }
}
