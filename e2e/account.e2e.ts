/*
 * Tests what students do with their account: the tour, the profile, settings, support, deletion
 * and the student portal. The tests press through the app as a student would, and use
 * `app.control` to steer the backend behind it. That can refuse, delay or lose a reply, and it
 * lists the requests that came in, so a test can compare what the page shows with what was sent. A
 * prepared reply serves one request, which is why a second try succeeds without further setup.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { alert, button, field, heading, press, tab } = app

const ACCOUNT = "/student-app/v5/account"
const CONFIG = "/student-app/v3/users/config"
const SUPPORT = "/student-app/v3/support"
const USER = "/student-app/v3/users/user"
const TOKEN = "/auth/v1/token"

const openProfile = async () => {
  await app.openSignedIn()
  await press("Profile")
  await heading("Ada Lindqvist").waitFor()
}
const openSettings = async () => {
  await openProfile()
  await press("Settings")
}

describe("the tour", () => {
  const openAsNewStudent = async () => {
    await app.control.changeUser("uma@kivo.test", { verified: true })
    await app.open()
    await app.signIn("uma@kivo.test")
    await heading("Welcome to Kivo").waitFor()
  }
  // The tour is over when the backend has been told so and the tabs can be pressed again. The
  // config request may not have come yet, hence the `?.` and the retries.
  const expectToBeDone = async () => {
    await eventually(async () => {
      const [config] = await app.control.requests(CONFIG)
      expect(config?.body).toMatchObject({ config: { discardedOnboardings: ["APP_ONBOARDING"] } })
    })
    // Playwright presses only what nothing covers.
    await tab("Memberships").click()
  }

  test.each(["no-preference", "reduce"] as const)("leaves the tabs free, with motion %s", async (motion) => {
    await app.page.emulateMedia({ reducedMotion: motion })
    await openAsNewStudent()
    await press("Explore features")
    const seen = () => app.page.evaluate(() => window.kivo.analytics.events.map(({ name }) => name))
    // Goes on until the profile's step has been seen, however many steps come before it. "Next"
    // may vanish between the look and the press, so the press gives up after half a second and the
    // whole block is tried again.
    await eventually(async () => {
      const next = button("Next")
      if (await next.isVisible()) await next.click({ timeout: 500 })
      expect(await seen()).toContain("view_app_onboarding_profile")
    })
    // Pressed twice on purpose: the tour may report its completion only once.
    await button("Get started").dblclick()
    await expectToBeDone()
    expect((await seen()).filter((name) => name === "complete_app_onboarding")).toHaveLength(1)
  })

  test("can be skipped, and isn't offered again", async () => {
    await openAsNewStudent()
    await press("Skip")
    await expectToBeDone()
    await app.page.reload()
    await tab("Memberships").waitFor()
    expect(await app.page.getByText("Welcome to Kivo").count()).toBe(0)
  })
})

test("a profile is saved as it was typed; one that the server refuses is taken back, and can be edited again", async () => {
  await openProfile()
  await app.control.forgetRequests()
  await press("Edit profile")
  // Spaces alone count as no name, so the form complains and nothing is sent.
  await field("First name").fill("   ")
  await press("Save")
  await app.text("Required").waitFor()
  expect(await app.control.requests(ACCOUNT)).toEqual([])

  await field("First name").fill(" Adina ")
  await field("Bio").fill(" ")
  await press("Remove Interaction design")
  await button("Save").dblclick()
  await heading("Adina Lindqvist").waitFor()
  await eventually(async () => expect(await app.control.requests(ACCOUNT)).toHaveLength(2))
  const bodies = (await app.control.requests(ACCOUNT)).map(({ body }) => body)
  // The name goes out trimmed and the blank bio as null. The subject areas travel in a request of
  // their own, with the whole list that is left. Two requests rather than four show that the
  // second press on Save did nothing.
  expect(bodies).toEqual([{ firstName: "Adina", bio: null }, { subjectAreaKeys: ["computer-science"] }])

  // The two seconds leave time to see the new name before the refusal arrives and the old one
  // returns.
  await app.control.replyWith({ method: "PATCH", path: ACCOUNT, status: 400, delayMs: 2000 })
  await press("Edit profile")
  await field("Last name").fill("Ek")
  await press("Save")
  await heading("Adina Ek").waitFor()
  await heading("Adina Lindqvist").waitFor()
  await app.text(/^Something went wrong/).waitFor()
  await app.page.getByRole("dialog").getByRole("button", { name: "Edit profile" }).click()
  // The heading has gone back to the old name, but the form still holds what was typed.
  expect(await field("Last name").inputValue()).toBe("Ek")
  await press("Save")
  await heading("Adina Ek").waitFor()
})

test("a profile doesn't take what failed to load for nothing", async () => {
  // Both requests fail while the profile opens. It has to say so rather than claim that the
  // student has no memberships.
  const fail = (path: string) => app.control.replyWith({ method: "GET", path, status: 400 })
  await app.openSignedIn()
  await fail("/student-app/v4/membership-types/owned")
  await fail("/student-app/v3/departments/follow-count")
  await press("Profile")
  await app.alert("Something went wrong").waitFor()
  await app.page.getByRole("link", { name: "Departments", exact: true }).waitFor()
  expect(await app.page.getByText("You don't own any memberships").count()).toBe(0)

  await press("Refresh")
  await button(/Ada Lindqvist.*user-ada/s).waitFor()
})

test("the profile counts the companies that the student follows, and leads to them", async () => {
  await openProfile()
  await app.shown("link", "2 Companies").click()
  // Stops following one of the two, so the count goes down to 1 and its label to the singular.
  await button("Following").first().click()
  await press("Back")
  await app.shown("link", "1 Company").waitFor()
})

test("a profile picture that the server refuses to remove stays, and the profile says so", async () => {
  await openProfile()
  await app.control.replyWith({ method: "PATCH", path: ACCOUNT, status: 400 })
  await press("Change picture")
  await press("Remove profile picture")
  await app.page.getByRole("dialog", { name: "Something went wrong" }).waitFor()
})

test("saving a profile leads to what is wrong further down", async () => {
  await openProfile()
  await press("Edit profile")
  await press("Remove Interaction design")
  await press("Remove Computer science")
  // Brings the top of the form back into view, away from the subject areas whose error Save has to
  // lead to.
  await field("First name").click()
  await press("Save")
  await eventually(async () => {
    const place = await app.page.getByText("At least one required").boundingBox()
    const saveButton = await button("Save").boundingBox()
    // The message has to lie above the Save button, and not further down where the student would
    // have to look for it.
    expect(place!.y).toBeLessThan(saveButton!.y)
  })
})

test("another place of study has to be chosen to its end, and restarts the app", async () => {
  await openProfile()
  await app.control.forgetRequests()
  await press("Edit profile")
  const choose = async (level: string, name: string) => {
    await app.page.getByRole("combobox", { name: level }).click()
    await app.page.getByRole("radio", { name, exact: true }).click()
  }
  const unions = "**/org-nodes/by-parent?parentKey=norrskens-universitet"
  // The unions of the chosen school fail to load at first, so that Save is pressed when only half
  // of the choice has been made.
  await app.page.route(unions, (route) => route.fulfill({ status: 400, json: {} }))
  await choose("Select school", "Norrskens universitet")
  await button("Refresh").waitFor()
  await press("Save")
  await app.page.unroute(unions)
  await press("Refresh")
  await app.text("Required").waitFor()
  expect(await app.control.requests(ACCOUNT)).toEqual([])

  await choose("Select student union", "Idrottshögskolan")
  // Starts listening before the press, since the page could otherwise have loaded again before
  // anyone waits for it.
  const restart = app.page.waitForEvent("load")
  await press("Save")
  await restart
  await app.page.getByRole("link", { name: "Belongs to Idrottshögskolan" }).waitFor()
})

test("a new language restarts the app only after a profile that is refused meanwhile has been edited again", async () => {
  await openProfile()
  // Replaced as soon as the request with the bio arrives. Calling it then lets the held request go
  // on to its refusal.
  let refuse = () => {}
  await app.page.route(`**${ACCOUNT}`, async (route) => {
    // Other requests to the same path go through, so only the bio's save is held back.
    if (!route.request().postData()?.includes("bio")) return route.continue()
    await new Promise<void>((resolve) => (refuse = resolve))
    await route.fulfill({ status: 400, json: {} })
  })
  await press("Edit profile")
  await field("Bio").fill("Sings alto")
  await press("Save")
  await press("Settings")
  await press("General")
  await app.select("Language").click()
  await app.page.getByRole("radio", { name: "Swedish" }).click()
  await app.select("Language").filter({ hasText: "Swedish" }).waitFor()
  // The language has been chosen while the save is still out. That the dialog can still be used
  // after this shows that the restart waits for the profile.
  refuse()
  await app.page.getByRole("dialog").getByRole("button", { name: "Edit profile" }).click()
  expect(await field("Bio").inputValue()).toBe("Sings alto")

  // Lets the second save reach the backend. The Swedish tab then shows that the restart has
  // followed.
  await app.page.unroute(`**${ACCOUNT}`)
  await press("Save")
  await tab("Erbjudanden").waitFor()
  const bodies = (await app.control.requests(ACCOUNT)).map(({ body }) => body)
  expect(bodies).toContainEqual({ bio: "Sings alto" })
})

test("a message to support stays until it has been sent, and whatever is typed meanwhile", async () => {
  await openSettings()
  await press("Contact")
  await field("Title").fill(" Help ")
  await field("Message").fill("My ticket is gone.\nWhat now?")
  // With the reply lost, the app can't know whether the message arrived. It has to say that and
  // keep the text.
  await app.control.replyWith({ method: "POST", path: SUPPORT, lose: true })
  await press("Send")
  await alert("We can't tell whether your message arrived.").waitFor()
  expect(await field("Message").inputValue()).toBe("My ticket is gone.\nWhat now?")

  // Leaves the lost attempt out of the counts below: 1 after "Help", 2 after "Thanks", 3 after the
  // one that fails.
  await app.control.forgetRequests()
  await app.control.replyWith({ method: "POST", path: SUPPORT, delayMs: 500 })
  await button("Send").dblclick()
  await app.text(/^Thanks for contacting us!/).waitFor()
  expect(await field("Message").inputValue()).toBe("")
  const messages = await app.control.requests(SUPPORT)
  expect(messages.map(({ body }) => body)).toEqual([
    { title: "Help", message: "My ticket is gone.\nWhat now?" },
  ])

  await field("Title").fill("One more thing")
  await field("Message").fill("Thanks")
  await app.control.replyWith({ method: "POST", path: SUPPORT, delayMs: 2000 })
  await press("Send")
  // Typed while "Thanks" is on its way. Its success may clear only what was sent, so this text has
  // to stay.
  await field("Message").fill("Another")
  // While the request is out, the button takes no presses.
  await button("Send").dispatchEvent("click")
  await app.text(/^Thanks for contacting us!/).waitFor()
  expect(await field("Message").inputValue()).toBe("Another")
  expect(await app.control.requests(SUPPORT)).toHaveLength(2)

  // The student leaves the screen before the refusal comes, and the draft has to be there on the
  // return.
  await app.control.replyWith({ method: "POST", path: SUPPORT, status: 500, delayMs: 2000 })
  await press("Send")
  await press("Back")
  await eventually(async () => expect(await app.control.requests(SUPPORT)).toHaveLength(3))
  await press("Contact")
  expect(await field("Message").inputValue()).toBe("Another")
})

test("an account is deleted after two questions, or is still there and says so", async () => {
  // The first question's button is named like the one that opens it, so it is looked for inside
  // the dialog.
  const deleteAccount = async () => {
    await press("Delete account")
    await app.page.getByRole("dialog").getByRole("button", { name: "Delete account" }).click()
    await press("Yes, delete my account")
  }
  await openSettings()
  await app.control.replyWith({ method: "DELETE", path: USER, status: 400 })
  await deleteAccount()
  await alert("Something went wrong").waitFor()
  // Still on the settings after the refusal, which means that the student hasn't been signed out.
  await heading("Settings").waitFor()

  await deleteAccount()
  await button("Sign in").waitFor()
})

test("the student portal opens signed in, and its token stays out of everything else", async () => {
  // Without a token the portal must not open at all, so no frame may be in the page until a
  // refresh has fetched one.
  await app.control.replyWith({ method: "GET", path: TOKEN, status: 400 })
  await app.openSignedIn("otto@kivo.test", "/activityDetail/club-night")
  await press("Edit event")
  await alert("Something went wrong").waitFor()
  expect(await app.page.locator("iframe").count()).toBe(0)

  await press("Refresh")
  await app.page.frameLocator("iframe").getByText("Signed in as otto@kivo.test").waitFor()
  const address = (await app.page.locator("iframe").getAttribute("src")) ?? ""
  const token = new URL(address).searchParams.get("customToken")
  // Makes sure that there is a token to look for; the search below would mean nothing without one.
  expect(token).toBeTruthy()

  // Gathers the places where the token could leak in the browser: analytics, breadcrumbs, crash
  // reports, local storage and the address.
  const traces = await app.page.evaluate(() => {
    const { analytics, breadcrumbs, crashReports } = window.kivo
    return JSON.stringify([analytics.events, breadcrumbs, crashReports, { ...localStorage }, location.href])
  })
  // The portal's own requests are left out, as its address carries the token.
  const requests = (await app.control.requests()).filter(({ path }) => !path.startsWith("/student-portal"))
  expect(traces + JSON.stringify(requests)).not.toContain(token)
})
