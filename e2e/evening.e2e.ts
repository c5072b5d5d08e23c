/*
 * Plays an evening at the theatre through several visitors at once, and then a purchase during
 * which answers go missing. What a visitor does is split into helpers that take a `Visitor`, and
 * the first test chains them: sign up, follow, join, buy, pass a ticket on, have both scanned,
 * comment. The order matters, since membership sets the price and the codes must be read before
 * they are scanned. `app` itself plays the person at the door, while the buyer and her friend come
 * from `openOther`.
 */
import type { Language } from "../app/i18n/translations"
import { useApp } from "./support/app"
import { checkoutSteps } from "./support/checkoutSteps"
import { eventually } from "./support/eventually"
import { createFakeCamera } from "./support/fakeCamera"
import { readQrCode } from "./support/readQrCode"
import { scanTicket } from "./support/scanTicket"
import { signUpSteps } from "./support/signUpSteps"
import type { Picture } from "./support/takePicture"
import type { Visitor } from "./support/visitorOf"

/**
 * Comes before `app`, whose browser has to be started with the camera's arguments.
 */
const camera = createFakeCamera()
const app = useApp(camera.browserArguments)

const TOVE = "tove@student.talmu.example"
const FREJA = "freja@kivo.test"
const PREMIERE = "spex-premiere"
const POST_KEY = "spex-costumes"
const POST = /^Fyrisspexet: Forty-one pirate hats/

const signUp = async (student: Visitor, language: Language) => {
  const steps = signUpSteps(student)
  await student.open()
  if (language === "sv") {
    await student.page.getByRole("combobox").click()
    await student.page.getByRole("radio", { name: "Swedish" }).click()
  }
  await steps.start()
  await steps.chooseTalmu()
  await student.press("Next")
  await student.press("Next")
  await steps.tickSubjectArea()
  await student.press("Next")
  await steps.fillInDetails(TOVE)
  await student.press("Sign up")
  await student.heading("Verify your account").waitFor()
  // The mail may not have come yet. `mail?.to` is then undefined and fails the check, which leads
  // to another try; past the check there is a mail, so `mail!` holds. A fetch that rejects is
  // tried again as well.
  await eventually(async () => {
    const [mail] = await app.control.mails()
    expect(mail?.to).toBe(TOVE)
    await fetch(mail!.link)
  })
  await steps.returnToTab()
  await student.press("Skip")
}

const pay = async (student: Visitor) => {
  await checkoutSteps(student).addCard("1111")
  await student.press("Complete purchase")
}

const becomeMember = async (student: Visitor) => {
  await student.tab("Memberships").click()
  await student.press(/^Fyrisvalla Studentkår/)
  await student.press("Become a member")
  await student.page.getByRole("checkbox", { name: /This term/ }).click()
  await student.press("Continue")
  await student.press("Confirm purchase")
  await pay(student)
  await student.press("View membership")
}

/** Only those who follow the department have its events in their calendar, unless they study there. */
const followHost = async (student: Visitor) => {
  await student.shown("textbox", "Search Kivo").fill("Fyrisspexet")
  await student.press("Follow")
  // Closes the search again, so that the tabs can be pressed next. The pattern is anchored at both
  // ends and matches no longer name.
  await student.press(/^Cancel$/)
}

const buyTickets = async (student: Visitor) => {
  const { addTicket } = checkoutSteps(student)
  await student.press("Buy")
  await addTicket("Stalls")
  await addTicket("Balcony")
  await student.press("Continue")
  await student.press("Reserve tickets")
  await pay(student)
  await student.press("View event")
}

const readTicket = (visitor: Visitor) => readQrCode(visitor.button("QR code"))

const scan = (picture: Picture) =>
  scanTicket({ control: app.control, camera, activityKey: PREMIERE }, picture)

/**
 * Waits until the comment is on the page, so a caller can go on to the next visitor and rely on
 * its being there. The placeholder goes through `say`, as the locator is used directly and the app
 * may be in Swedish.
 */
const comment = async (visitor: Visitor, text: string) => {
  await visitor.page.getByPlaceholder(visitor.say("Comment on post")).fill(text)
  await visitor.press("Send")
  await visitor.text(text).waitFor()
}

test.each<Language>(["en", "sv"])(
  "three students meet at the theatre, one of them with the app in '%s'",
  async (language) => {
    await app.control.setProcessingTime(0)
    const student = await app.openOther(language)
    await signUp(student, language)
    await followHost(student)
    await student.tab("Events").click()
    await student.button(/^Premiere: Pirates of Fyris, /).waitFor()
    await becomeMember(student)
    await student.tab("Events").click()
    await student.press(/^Premiere: Pirates of Fyris, /)
    await buyTickets(student)
    // The last two are this purchase; whatever tickets were on record before them don't matter.
    // The prices follow the order in which `buyTickets` adds them: Stalls 17000, Balcony 14000.
    const held = await app.control.tickets()
    expect(held.slice(-2).map(({ price }) => price)).toEqual([17000, 14000])

    // The dearer ticket was cheaper for a member, and stays with her.
    await student.press("View your tickets")
    const balcony = student.page.getByRole("button", { name: student.say("Transfer ticket") }).last()
    await balcony.click()
    await student.field("Email address").fill(FREJA)
    await student.press("Send")
    await student.text("Transferred").waitFor()

    const friend = await app.openOther()
    // Opened before signing in: the link has to survive the sign-in, since the code is read right
    // after it without going anywhere else.
    await friend.open(`/ticket/${PREMIERE}`)
    await friend.signIn(FREJA)
    // Both codes are read before the first scan. The same picture of her own ticket is held up
    // twice below, first to be consumed and then to be turned down.
    const own = await readTicket(student)
    const passedOn = await readTicket(friend)

    await app.page.context().grantPermissions(["camera"])
    await app.openSignedIn("otto@kivo.test")
    await app.open(`/ticketScanner/${PREMIERE}/some-session`)
    await scan(own.picture)
    await app.heading("Ticket consumed").waitFor()
    await app.text("Tove Ek").waitFor()
    // The name is awaited before the heading, because the heading left by the first scan reads the
    // same and would end the wait at once. The name also shows that a transferred ticket belongs
    // to its new holder, not to its buyer.
    await scan(passedOn.picture)
    await app.text("Freja Mikkelsen").waitFor()
    await app.heading("Ticket consumed").waitFor()
    await scan(own.picture)
    await app.text("Tove Ek").waitFor()
    await app.heading("Ticket no longer available").waitFor()

    await student.press("Back")
    await student.press(POST)
    await comment(student, "My cat pleads guilty")
    await student.tab("Home").click()

    await app.open(`/activityPost/${PREMIERE}/${POST_KEY}`)
    await comment(app, "Give it a medal")
    // Carries the keys of the post that was just commented on, so that pressing the notification
    // leads the student to that post, where both comments must show.
    await app.control.notify({
      email: TOVE,
      eventType: "activity_post_comment_created",
      metadata: {
        activityKey: PREMIERE,
        postKey: POST_KEY,
        authorKey: "user-otto",
        authorName: "Otto Bergström",
        authorType: "user",
        message: "Give it a medal",
      },
    })
    // Names the tab in both languages, as the test runs in either.
    await student.press(/^(Notifications|Notiser)/)
    await student.press(/^Otto Bergström /)
    await student.text("Give it a medal").waitFor()
    await student.text("My cat pleads guilty").waitFor()
  },
)

test("answers that get lost on the way cost neither money, nor tickets, nor words", async () => {
  const { control, page } = app
  // Makes the next answer to a POST on this path get lost, so the app can't tell whether its
  // request was carried out. It has to be called right before the press that sends the request.
  const lose = (path: string) =>
    control.replyWith({ method: "POST", path: `/student-app/${path}`, lose: true })
  await control.setProcessingTime(0)
  await app.openSignedIn("ada@kivo.test", `/activityDetail/${PREMIERE}`)
  await app.press("Buy")
  await checkoutSteps(app).addTicket("Balcony")
  await app.press("Continue")
  // The first press ends in an alert and the second goes through. If the app treated them as two
  // purchases, more than one could end up completed below.
  await lose("v3/purchase/init")
  await app.press("Reserve ticket")
  await app.alert("Please try again").waitFor()
  await control.replyWith({ method: "POST", path: "/student-app/v3/purchase/status", delayMs: 1000 })
  await app.press("Reserve ticket")
  await app.press("Complete purchase")
  await app.press("View event")
  const purchases = await control.purchases()
  expect(purchases.filter(({ status }) => status === "completed")).toHaveLength(1)

  await app.press("View your tickets")
  await app.press("Transfer ticket")
  await app.field("Email address").fill(FREJA)
  // Unlike the reservation, a transfer whose answer is lost must recover without another press.
  await lose("v3/tickets/*/transfer")
  await app.press("Send")
  await app.text("Transferred").waitFor()

  await app.press("Back")
  await app.press(POST)
  await lose("v5/posts/*/comments")
  const field = page.getByPlaceholder("Comment on post")
  await field.fill("My cat pleads guilty")
  await app.press("Send")
  await app.button("My cat pleads guilty").waitFor()
  // A second comment goes through the same field after the lost answer. Once it shows, the first
  // one is counted: had the retry posted it again, there would be two.
  await field.fill("And so do I")
  await app.press("Send")
  await app.button("And so do I").waitFor()
  expect(await app.page.getByRole("button", { name: "My cat pleads guilty" }).count()).toBe(1)
})
