/*
 * Takes accounts in different states through the sign-in form and on to where each belongs: the
 * tabs, the verification of the address or the questions about the studies. The state lives on the
 * test server, where changeUser can alter it during a test, and the app finds out at its next
 * request. The last tests stay signed out and cover the reset mail and the choice of language.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { alert, button, field, heading, press, tabs } = app

const SIGN_IN = "/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword"
const RESET = "/auth/v1/reset-password"
const ACCOUNT = "/student-app/v4/account"

describe("Signing in", () => {
  it("opens the form first, and sends only what is valid, once", async () => {
    await app.open()
    await press("Sign in")
    await field("Email address").waitFor()
    // An untouched form shows no complaints. The press with both fields empty then brings two, one
    // for each, and sends nothing.
    expect(await app.page.getByText("Required").count()).toBe(0)
    await press("Sign in")
    await eventually(async () => expect(await app.page.getByText("Required").count()).toBe(2))
    expect(await app.control.requests(SIGN_IN)).toEqual([])

    // The spaces around the address must be gone from the request that is checked at the end.
    // Enter has to move the focus to the password, since the typing that follows names no field.
    await field("Email address").fill("  ada@kivo.test ")
    await field("Email address").press("Enter")
    await app.page.keyboard.type("wrong")
    await app.page.keyboard.press("Enter")
    await alert("The email or password is incorrect").waitFor()
    // Changing the password must take the old error away without another attempt.
    await field("Password").fill("")
    await eventually(async () => expect(await alert("incorrect").count()).toBe(0))

    // Drops the attempt with the wrong password, so that the list read below holds only what the
    // double click has sent.
    await app.control.forgetRequests()
    // The slow account keeps the sign-in going long enough for the busy button to be seen.
    await app.control.replyWith({ method: "GET", path: ACCOUNT, delayMs: 3000 })
    await field("Password").fill("kivo-sample")
    await button("Sign in").dblclick()
    await eventually(async () => expect(await button("Sign in").getAttribute("aria-busy")).toBe("true"))
    expect(await alert("incorrect").count()).toBe(0)
    await tabs().waitFor()
    const attempts = await app.control.requests(SIGN_IN)
    // Matching against an array also compares its length, so a second request from the double
    // click would fail here.
    expect(attempts.map(({ body }) => body)).toMatchObject([{ email: "ada@kivo.test" }])
  })

  it("says so when the account can't be loaded, and loads it at the next attempt", async () => {
    // The password is accepted and only the step after it fails. The form has to keep its entries,
    // because the second attempt just presses the button.
    await app.control.replyWith({ method: "GET", path: ACCOUNT, status: 400 })
    await app.open()
    await app.signIn()
    await alert("Something went wrong").waitFor()
    await press("Sign in")
    await tabs().waitFor()
  })

  it("leads users without the student role to their missing answers, and leaves no password behind", async () => {
    await app.open()
    await app.signIn("nils@kivo.test")
    await heading("More info needed").waitFor()
    // As the iPhone's swipe does
    await app.page.evaluate(() => window.kivo.navigation?.goBack())
    // The first sign-in had been accepted, but what came of it must not let a wrong password
    // through now.
    await field("Password").fill("mistyped")
    await press("Sign in")
    await alert("The email or password is incorrect").waitFor()
    await field("Password").fill("kivo-sample")
    await press("Sign in")
    await heading("More info needed").waitFor()
    await press("Sign out")
    await button("Sign in").waitFor()
    await eventually(async () => expect(await field("Password").inputValue()).toBe(""))
  })

  it("leads users with an unverified address to the verification, and lets them in after it", async () => {
    await app.open()
    await app.signIn("uma@kivo.test")
    await heading("Verify your account").waitFor()
    expect(await tabs().count()).toBe(0)

    // After the reload the app has to come back to the verification by itself, without the form.
    await app.page.reload()
    await press("Complete signup")
    await alert("Your email has not been verified").waitFor()
    // Changes the account on the server only. The app learns of it when the next press asks again.
    await app.control.changeUser("uma@kivo.test", { verified: true })
    await press("Complete signup")
    await tabs().waitFor()
  })

  it("leads there at each sign-in, also for those who have gone back", async () => {
    await app.open()
    await app.signIn("uma@kivo.test")
    await heading("Verify your account").waitFor()
    await app.page.goBack()
    // Leads back through five pages to the one that offers the sign-in. Each click waits for its
    // button, so the presses can't run ahead of the pages.
    for (let page = 5; page > 0; page--) await button("Back").click()
    await button("Sign in").click()
    await heading("Verify your account").waitFor()
  })

  it("asks for the missing student role after the verification, also where the app started on it", async () => {
    // Gives this user both obstacles at once: an address to verify and no student role.
    await app.control.changeUser("nils@kivo.test", { verified: false })
    await app.open()
    await app.signIn("nils@kivo.test")
    await heading("Verify your account").waitFor()
    // From here on the verification is the page that the app has started on, with no sign-in form
    // before it.
    await app.page.reload()
    await heading("Verify your account").waitFor()
    await app.control.changeUser("nils@kivo.test", { verified: true })
    await press("Complete signup")
    await heading("More info needed").waitFor()
    await press("Sign out")
    await button("Sign up").waitFor()
  })
})

it("has reset mails sent, more than one in a run, and finds the sign-in form as it was left", async () => {
  await app.open()
  await press("Sign in")
  await field("Email address").fill("ada@kivo.test")

  // The first round sends two requests, one for an unknown address and one for the right one, and
  // the second round sends one. That makes the 3 counted below.
  for (const wrongAddress of ["nobody@kivo.test", ""]) {
    await app.page.getByRole("link", { name: "Forgot your password?" }).click()
    await heading("Forgot password").waitFor()
    if (wrongAddress) {
      await field("Email address").fill(wrongAddress)
      await press("Next")
      await alert("A user with the provided email does not exist").waitFor()
      await press("Back")
      await app.page.getByRole("link", { name: "Forgot your password?" }).click()
      await heading("Forgot password").waitFor()
      // The error belongs to the attempt before and must not be there when the page is opened
      // anew.
      expect(await alert("A user with the provided email does not exist").count()).toBe(0)
    }
    await field("Email address").fill("ada@kivo.test")
    await field("Email address").press("Enter")
    await heading("Done! Check your inbox").waitFor()
    await press("Sign in")
    // The address typed before the detour has to be in the form still, in both rounds.
    expect(await field("Email address").inputValue()).toBe("ada@kivo.test")
  }
  const requests = await app.control.requests(RESET)
  expect(requests).toHaveLength(3)
  expect(requests.filter(({ headers }) => headers.authorization)).toEqual([])
})

it("restarts in the chosen language, and stays in it", async () => {
  await app.open()
  await app.page.getByRole("combobox", { name: "Language" }).click()
  await app.text("Swedish").click()
  await button("Logga in").waitFor()
  // The first wait saw the restart; this one shows that the choice has been saved as well.
  await app.page.reload()
  await button("Logga in").waitFor()
})
