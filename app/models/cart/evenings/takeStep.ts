import type { Buyer } from "./createBuyer"
import type { Random } from "../../helpers/play/createRandom"
import type { Student } from "./createStudent"
import type { Shop } from "./openShop"

/** Chooses what to buy: often once more what was ordered last. */
const enterPurchase = (student: Student, random: Random) => {
  const choice = student.checkout!.getChoice()
  if (choice.length === 0) return student.goHome()
  const latest = student.buyer!.orders.at(-1)
  const isOffered = choice.some(({ name }) => latest && name in latest.items)
  const { name, maxCount } = random.pick(choice)
  if (latest && isOffered && random.chance(0.6)) student.enterPurchase(latest.items)
  else student.enterPurchase({ [name]: random.pick([1, maxCount]) })
}

/** What comes in between, most often while something is at stake. */
const interrupt = (student: Student, random: Random) =>
  random.pick([
    student.leavePurchase,
    student.leavePurchase,
    student.goHome,
    student.restart,
    student.signOut,
  ])()

/** Has the student do something that is possible where they are. */
export const takeStep = async (student: Student, buyers: Buyer[], shop: Shop, random: Random) => {
  const { buyer, checkout, isAtPurchase } = student
  if (!buyer) return student.signIn(random.chance(0.7) ? buyers[0]! : buyers[1]!)
  // The bank's own app, or any other that the buyer turns to meanwhile, may have the phone end this one.
  if (student.isAway) return random.chance(0.5) ? student.restart() : student.turnBack()
  const isWaiting = checkout?.cart.mayBePaid || checkout?.cart.purchaseStatus === "pending"
  if (isWaiting && random.chance(0.25)) return student.turnAway()
  if (random.chance(checkout?.cart.isAtStake ? 0.3 : 0.03)) return interrupt(student, random)
  if (!checkout) {
    const latest = buyer.orders.at(-1)?.host
    return student.visitCheckout(latest && random.chance(0.7) ? latest : random.pick(shop.hosts))
  }
  if (checkout.cart.checkoutCompleted) return student.goHome()
  if (!isAtPurchase) return enterPurchase(student, random)
  if (checkout.canReserve()) return student.reserve()
  if (checkout.canPay()) return student.pay(random.chance(0.8) ? "succeed" : "fail")
  // Whoever left while paying finds the button disabled in the next checkout.
  if (!checkout.cart.isAtStake) return student.goHome()
}
