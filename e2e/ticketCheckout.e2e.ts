/*
 * Buys tickets in the browser and compares what the page shows with what the server has been sent.
 * The tests steer the server through `app.control`: they change a ticket type, make a reply fail
 * and read back requests and purchases. Such a change has to come after the page has loaded the
 * earlier state, as that is what makes the open page out of date.
 */
import { useApp } from "./support/app"
import { checkoutSteps } from "./support/checkoutSteps"
import { eventually } from "./support/eventually"

const app = useApp()
const { button, field, heading, press } = app
const { addTicket } = checkoutSteps(app)

const INIT = "/student-app/v3/purchase/init"
const ACCOUNT = "/student-app/v5/account"
const MAIN_COURSE = "Which main course would you like?"
const FRIENDS = "Whom would you like to sit with?"
const DRINKS = "Drinks with all three courses"

/**
 * Opens the question of one ticket by its full name, as every ticket asks the same. The wait for
 * the row to go keeps the list from covering what is pressed next.
 */
const choose = async (ticket: string, option: RegExp) => {
  await app.page.getByRole("combobox", { name: `${MAIN_COURSE}, ${ticket}` }).click()
  const row = app.page.getByRole("radio", { name: option }).filter({ visible: true })
  await row.click()
  await row.waitFor({ state: "hidden" })
}

test("tickets are ordered with the answers and the discount that the student sees", async () => {
  await app.openSignedIn(undefined, "/activityDetail/formal-dinner")
  await press("Buy")
  await addTicket("Dinner")
  await addTicket("Dinner")
  await press("Continue")

  await choose("Ticket 1", /^Venison/)
  // Ticket 2 has no main course yet, so this press must lead to "Required" and not to the
  // checkout.
  await press("Continue to checkout")
  await app.text("Required").waitFor()
  await choose("Ticket 2", /^Arctic char/)
  // The spaces around the name, and around the discount code below, mustn't reach the server: the
  // order has "Otto" and "FRACK".
  await field(`${FRIENDS}, Ticket 1`).fill(" Otto ")
  await app.page.getByRole("checkbox", { name: `${DRINKS}, Ticket 2` }).click()
  await press("Continue to checkout")
  await heading("Checkout").waitFor()

  // Neither a look back nor the way on from there loses an answer.
  await press("Back")
  await heading("Requested info").waitFor()
  await press("Back")
  await press("Continue")
  await press("Continue to checkout")

  await field("Discount code").fill(" FRACK ")
  // Enter applies the code, and the reduced total has to be there before the tickets are reserved.
  await field("Discount code").press("Enter")
  await app.text("885 kr").waitFor()
  await press("Reserve tickets")

  const mainCourse = { id: "dinner-main-course", index: 0, isRequired: true, question: MAIN_COURSE }
  const beetroot = { id: "beetroot", index: 0, label: "Baked beetroot", priceIncrement: 0 }
  const char = { id: "char", index: 1, label: "Arctic char", priceIncrement: 0 }
  const venison = { id: "venison", index: 2, label: "Venison", priceIncrement: 4500 }
  const options = [beetroot, char, venison]
  const drinks = { id: "dinner-drinks", index: 2, priceIncrement: 12000, question: DRINKS, type: "CHECKBOX" }
  const friends = { id: "dinner-friends", index: 1, isRequired: false, question: FRIENDS, type: "FREE_TEXT" }
  // Shared by both tickets, as the code takes 20 percent off for each of them.
  const ticket = {
    ticketTypeKey: "dinner-seat",
    discount: {
      discount: 20,
      discountType: "percentage",
      membershipTypeDiscountKey: null,
      discountCodeKey: "code-tailcoat",
      discountCode: "FRACK",
    },
  }
  await eventually(async () => {
    const [order] = await app.control.requests(INIT)
    // Sums are in hundredths: 88500 is the 885 kr on the page. An optional question without an
    // answer is left out, so ticket 2 has no entry for friends, while an unticked box is sent as
    // false.
    expect(order?.body).toEqual({
      type: "ticket",
      payload: {
        activityKey: "formal-dinner",
        calculatedSum: 88500,
        currency: "SEK",
        requestedTickets: [
          {
            ...ticket,
            requestedInfoAnswers: [
              { ...mainCourse, options, selectedOption: venison, type: "MULTI_CHOICE" },
              { ...friends, answer: "Otto" },
              { ...drinks, isChecked: false },
            ],
          },
          {
            ...ticket,
            requestedInfoAnswers: [
              { ...mainCourse, options, selectedOption: char, type: "MULTI_CHOICE" },
              { ...drinks, isChecked: true },
            ],
          },
        ],
      },
    })
  })
  await button("Complete purchase").waitFor()
  expect(await app.control.purchases()).toMatchObject([{ status: "awaitingPayment", refusal: null }])
})

test("a student saves what they eat while waiting for the release", async () => {
  await app.openSignedIn("otto@kivo.test", "/activityDetail/formula-reveal")
  await button("Buy").waitFor()
  // The release is moved 30 seconds ahead once "Buy" is there, so that the press meets a
  // countdown. The steps up to the release have to fit into that time.
  await app.control.changeTicketType("formula-floor", { opensInSeconds: 30 })
  await press("Buy")
  await app.text(/^Release: 00 : 00 : /).waitFor()

  await press("Add food preferences")
  await app.control.replyWith({ method: "PATCH", path: ACCOUNT, status: 500 })
  await field("Food preferences").fill(" Vegan ")
  await press("Submit")
  await app.alert("Something went wrong").waitFor()
  // Forgets the request that failed, so that the check below sees what "Retry" has sent and
  // nothing else.
  await app.control.forgetRequests()
  await press("Retry")
  await app.text("Your food preferences have been submitted").waitFor()
  expect(await app.control.requests(ACCOUNT)).toMatchObject([{ body: { foodPreferences: "Vegan" } }])
  // Once the preferences are saved, the page no longer asks for them.
  expect(await button("Add food preferences").count()).toBe(0)

  // The countdown has to run out in the open page, without a reload.
  await app.text("Tickets available").waitFor()
})

test("an organiser's new price is told in the open checkout, and is the one that is paid", async () => {
  await app.control.setProcessingTime(0)
  await app.openSignedIn(undefined, "/activityDetail/spex-premiere")
  await press("Buy")
  await addTicket("Balcony")
  await press("Continue")
  await app.text("140 kr").waitFor()
  // The checkout already shows 140 kr when the price becomes 16000, which is 160 kr. The first
  // press below therefore brings the notice and the new total, and it takes a second one to
  // reserve.
  await app.control.changeTicketType("spex-balcony", { price: 16000 })
  await press("Reserve ticket")
  const notice = app.page.getByText("The organiser has changed your total")
  await notice.last().waitFor()
  await app.text("160 kr").waitFor()
  await press("Reserve ticket")
  await button("Complete purchase").waitFor()
  // Counts hidden notices as well, so it mustn't linger on a screen beneath either.
  expect(await notice.count()).toBe(0)
})
