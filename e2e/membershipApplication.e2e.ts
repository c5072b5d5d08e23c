/*
 * Takes applications for memberships through their whole course: filling in the form, answering a
 * reviewer, withdrawing, rejecting an invitation and paying. The tests act as the student on the
 * screen and as the reviewer through `app.control`, and then read the recorded requests to see
 * what was really sent. Several of them delay or refuse a single reply so that its answer arrives
 * after the student has moved on. Such a reply has to be arranged before the press that sends its
 * request.
 */
import { useApp } from "./support/app"

const app = useApp()
const { button, field, heading, press } = app

const EMAIL = "ada@kivo.test"
const APPLICATIONS = "/student-app/v4/membership-types"

/**
 * Spreading `false` adds nothing, so the note and its reason go along just for `needs_more_info`.
 * With `awaiting_completion` the server gets the email, the membership and the status alone.
 */
const review = (status: "needs_more_info" | "awaiting_completion") =>
  app.control.reviewMembership({
    ...{ email: EMAIL, membershipTypeKey: "choir-singer", status },
    ...(status === "needs_more_info" && { note: "Which choir?", needsMoreInfoReason: "answers" }),
  })

/**
 * Expects the form to be open and empty of these answers: the last step is a click on a checkbox,
 * which would clear one that is already ticked.
 */
const fillInForm = async () => {
  await app.page.getByRole("combobox", { name: "Which part do you sing?" }).click()
  await app.text("Alto").click()
  await field("Where have you sung before?").fill("In a choir ")
  await app.page.getByRole("checkbox", { name: /rehearsals/ }).click()
}

test("a student applies, answers the reviewer, and buys the membership", async () => {
  await app.openSignedIn(EMAIL, "/membership/choir-singer")
  await press("Become a member")
  await app.page.getByRole("checkbox", { name: /This term/ }).click()
  await press("Continue")
  // The first press leaves the choice of period. This one tries to send the empty form, which must
  // be held back with its missing answers marked.
  await press("Continue")
  await app.text("Required").waitFor()
  await fillInForm()
  await press("Continue")
  await press("Confirm")
  await heading("Your application is under review").waitFor()
  const sent = await app.control.requests(`${APPLICATIONS}/choir-singer/applications`)
  // Just the types are compared, but the number has to match as well. Four answers go out although
  // `fillInForm` ticks one checkbox, so the one left alone is sent too.
  expect(sent.at(-1)?.body).toMatchObject({
    answers: ["multichoice", "freetext", "checkbox", "checkbox"].map((type) => ({ type })),
  })
  await press("View membership")

  await review("needs_more_info")
  await press("View application")
  await app.text(/^Which choir/).waitFor()
  await press("Update application")
  await field("Where have you sung before?").fill("In the cathedral")
  const path = `${APPLICATIONS}/applications/*/upsert-answers`
  // Refuses one attempt. The next press on "Continue" goes through with the form as it stands,
  // without the answer being typed again.
  await app.control.replyWith({ method: "PUT", path, status: 400 })
  await press("Continue")
  await app.alert("Something went wrong").waitFor()
  await press("Continue")
  await button("View application").waitFor()

  // The reviewer's approval is what turns the application into something to pay for.
  await review("awaiting_completion")
  await press("View application")
  await press("Continue checkout")
  await press("Confirm purchase")
  await press(/^Payment method/)
  await app.page.getByRole("radio", { name: /1111/ }).click()
  await press("Use this card")
  await press("Complete purchase")
  await press("View membership")
  await app.text("Valid thru").waitFor()
})

test("answers that fail once their form was left are offered again, and go out with the next change", async () => {
  // A locator searches when it is used, so it can be made before the page is open and serves both
  // visits to the form.
  const idea = field("What would you like to build?")
  await app.openSignedIn(EMAIL)
  await app.open("/membershipApplication/robot-builder")
  await press("Your answers")
  await press("Update answers")
  await idea.fill("A crab")
  const path = `${APPLICATIONS}/applications/*/upsert-answers`
  // The refusal arrives a second after the press, by which time the student has left the form.
  await app.control.replyWith({ method: "PUT", path, delayMs: 1000, status: 400 })
  await press("Continue")
  await press("Back")
  await press("View application")
  await press("Update answers")
  // The server didn't take this answer, so it can only come from what the app has kept.
  expect(await idea.inputValue()).toBe("A crab")
  await field("Which tools do you know already?").fill("A file")
  await press("Continue")
  await button("Continue").waitFor({ state: "hidden" })
  const sent = (await app.control.requests()).filter((request) => request.path.endsWith("upsert-answers"))
  // The last request has to carry the answer that failed before together with the new one.
  expect(sent.at(-1)?.body).toMatchObject({ answers: [{ answer: "A crab" }, { answer: "A file" }] })
})

test("whoever has applied already hears so, and applies for another period once they have withdrawn the first", async () => {
  const choose = (period: RegExp) => app.page.getByRole("checkbox", { name: period }).click()
  // The first press brings up the question whether to leave, the second confirms it.
  const leaveCheckout = async () => {
    await press("Back")
    await press("Leave checkout")
  }
  await app.openSignedIn(EMAIL, "/membership/choir-singer")
  await press("Become a member")
  await choose(/This term/)
  await press("Continue")
  await fillInForm()
  await press("Continue")
  const path = `${APPLICATIONS}/choir-singer`
  // With the reply held for 3 seconds, the checkout is left while the first application is still
  // on its way.
  await app.control.replyWith({ method: "POST", path: `${path}/applications`, delayMs: 3000 })
  await press("Confirm")
  await leaveCheckout()
  await press("Back")
  // Clicked a second time to untick it, so that the whole year is the one period chosen.
  await choose(/This term/)
  await choose(/A whole year/)
  await press("Continue")
  await app.text("Alto").waitFor() // The first application has arrived, with its answers.
  await press("Continue")
  await press("Confirm")
  await app.alert("You have already applied for another period").waitFor()

  // Delays the membership's data this time. The student has left the checkout before the app can
  // tell that another application exists, so the news has to reach them as a dialog outside it.
  await app.control.replyWith({ method: "GET", path, delayMs: 3000 })
  await press("Confirm")
  await leaveCheckout()
  await app.page.getByRole("dialog", { name: /^You have already applied for another period/ }).waitFor()
  await press("View application")
  const isWithdrawal = (request: { path: string }) => request.path.endsWith("/withdraw")
  // The first application may not be given up on the app's own account. It takes the student's
  // press on "Withdraw" below.
  expect((await app.control.requests()).some(isWithdrawal)).toBe(false)
  await press("Withdraw")
  await press("Continue")
  await press("Confirm")
  await heading("Your application is under review").waitFor()
  const sent = await app.control.requests(`${path}/applications`)
  // The lists have to be equally long, so this also proves that the two refused tries sent no
  // application: one went out for the term, and one for the year after the withdrawal.
  expect(sent.map(({ body }) => body)).toMatchObject([
    { requestedPeriods: [{ membershipPeriodKey: "choir-this-term" }] },
    { requestedPeriods: [{ membershipPeriodKey: "choir-year" }] },
  ])
})

test("an application stays until the server has taken its withdrawal", async () => {
  await app.openSignedIn()
  await app.open("/membershipApplication/robot-builder")
  const path = `${APPLICATIONS}/applications/*/withdraw`
  // One refusal: the button has to stay for a second try, which then succeeds.
  await app.control.replyWith({ method: "PUT", path, status: 400 })
  await press("Withdraw")
  await app.alert("Something went wrong").waitFor()
  await press("Withdraw")
  await button("Withdraw").waitFor({ state: "hidden" })
  // Checked after the button has gone, since `count` doesn't wait.
  expect(await app.page.getByText("Application overview").count()).toBe(0)
})

test("an invitation that names no period leads from its complete form to the periods, and on to the checkout", async () => {
  // Made without a period, which is why the choice of one comes after the form here and not before
  // it.
  await app.control.inviteMember("choir-singer", EMAIL)
  await app.openSignedIn(EMAIL)
  await app.open("/membershipApplication/choir-singer")
  await press("Your answers")
  await press("Update answers")
  await fillInForm()
  // The complete form leads on under another label than the "Continue" of an ordinary application.
  await press("Continue to checkout")
  await app.page.getByRole("checkbox", { name: /This term/ }).click()
  await press("Continue")
  await press("Confirm purchase")
  await button("Complete purchase").waitFor()
})

test("a second press on the button that ends an application spares the one beneath", async () => {
  await app.openSignedIn(EMAIL)
  await app.open("/membershipApplication/robot-builder")
  // This page lies beneath the one that the link opens, and its "Withdraw" is the button that a
  // second press could hit.
  await button("Withdraw").waitFor()
  await app.page.evaluate(
    (url) => window.kivo.links.open(url),
    "https://link.kivo.example/membershipApplication/formula-team",
  )
  // A trial click runs Playwright's checks without pressing. Once it returns, the button has
  // stopped moving and can be hit, so the box measured next is its final place.
  await button("Reject").click({ trial: true })
  const { x, y, width, height } = (await button("Reject").boundingBox())!
  // Presses by position, because the button is gone by the second time. With x 20 and width 100
  // the click lands at 70, whatever lies there then.
  const pressThere = () => app.page.mouse.click(x + width / 2, y + height / 2)
  await pressThere()
  await button("Reject").waitFor({ state: "hidden" })
  await pressThere()
  // Leaves half a second for a request that shouldn't come, as its absence can't be waited for.
  await app.page.waitForTimeout(500)
  const sent = (await app.control.requests()).filter(({ method }) => method === "PUT")
  // One entry in the list means that the second press sent no withdrawal.
  expect(sent.map(({ path }) => path)).toEqual([expect.stringMatching(/reject$/)])

  // The protection has to be brief: a deliberate press on the same button works afterwards.
  await press("Withdraw")
  await button("Withdraw").waitFor({ state: "hidden" })
})

test("the browser's way back from a bought membership skips the steps of its purchase", async () => {
  await app.openSignedIn(EMAIL)
  // An application in this state opens with the way to the checkout, so the test needn't go
  // through the form.
  await app.control.reviewMembership({
    ...{ email: EMAIL, membershipTypeKey: "robot-builder", status: "awaiting_completion" },
  })
  await app.open("/membershipApplication/robot-builder")
  await press("Continue checkout")
  await press("Confirm purchase")
  await press("Complete purchase")
  await press("View membership")
  await app.page.waitForURL("**/membership/robot-builder")
  // A single step has to lead home, past the pages of the checkout that were opened in between.
  await app.page.goBack()
  await app.page.waitForURL("**/home")
  await app.tabs().waitFor()
})

test("a link to another membership shows that one's application, and leaves the open checkout as it was", async () => {
  // Goes through the running app, since loading the address anew would drop the page that has to
  // be found again below.
  const open = (key: string) =>
    app.page.evaluate(
      (url) => window.kivo.links.open(url),
      `https://link.kivo.example/membershipApplication/${key}`,
    )
  await app.openSignedIn(EMAIL)
  await app.open("/membershipApplication/robot-builder")
  await button(/^Robot builder/).waitFor()
  await open("formula-team")
  await button(/^Formula Fyris team/).waitFor()
  // Both pages belong to the same kind of screen. The name and the button together show that the
  // content has changed to the second application, which can be rejected, where the first can be
  // withdrawn.
  await button("Reject").waitFor()
  await press("Back")
  // Name and button have to be the first application's again, so the link opened a page above it
  // and didn't replace it.
  await button(/^Robot builder/).waitFor()
  await button("Withdraw").waitFor()
})
