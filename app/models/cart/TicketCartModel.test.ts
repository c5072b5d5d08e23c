/** @jest-environment node */
import { CancelToken } from "apisauce"

import { setUpBackendStores } from "../helpers/setUpBackendStores"
import type { RootStore } from "../root-store/RootStore"
import { isTicketCart } from "./TicketCartModel"

jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const backend = setUpBackendStores()
const { token } = CancelToken.source()

const openCheckout = async (rootStore: RootStore, activityKey: string) => {
  const { activityStore, cartStore } = rootStore
  await activityStore.getActivityByKey(activityKey)
  cartStore.setTicketCart("checkout", activityStore.activityByKey(activityKey)!)
  const cart = cartStore.cartByKey("checkout")
  if (!isTicketCart(cart)) throw new Error("No ticket cart")
  const category = (key: string) => cart.entryCategoryMap.get(key)!
  return { cart, category }
}

const lastOrder = async () => (await backend.control.requests("/student-app/v3/purchase/init")).at(-1)?.body

test("a code that beats the memberships' prices is sent with each ticket", async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { cart, category } = await openCheckout(rootStore, "spex-premiere")
  category("spex-stalls").setQuantity(2)
  category("spex-balcony").setQuantity(1)
  expect(cart.calculatedSum).toBe(2 * 15300 + 14000)

  await cart.checkDiscountCode({ discountCode: "nonsense" })
  expect(cart.discountCodeStore?.checkDiscountCodeErrorTx).toBe("ticket-cart.discount-code-form.invalid-code")
  await cart.checkDiscountCode({ discountCode: "omstart" })
  expect(cart.calculatedSum).toBe(2 * 13500 + 10500)

  await cart.purchase(token)
  const discount = {
    discount: 25,
    discountType: "percentage",
    membershipTypeDiscountKey: null,
    discountCodeKey: "code-encore",
    discountCode: "omstart",
  }
  const ticket = (ticketTypeKey: string) => ({ requestedInfoAnswers: [], discount, ticketTypeKey })
  expect(await lastOrder()).toEqual({
    type: "ticket",
    payload: {
      calculatedSum: 37500,
      currency: "SEK",
      activityKey: "spex-premiere",
      requestedTickets: [ticket("spex-stalls"), ticket("spex-stalls"), ticket("spex-balcony")],
    },
  })
  expect(cart).toMatchObject({ purchaseStatus: "done", isAwaitingPayment: true, checkoutCompleted: false })

  cart.discountCodeStore?.removeDiscountCode("code-encore")
  expect(category("spex-stalls").netPrice).toBe(15300)
  expect(category("spex-stalls").discountCodes).toHaveLength(0)
}, 20_000)
