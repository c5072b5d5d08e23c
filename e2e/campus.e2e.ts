/*
 * Follows students through the Explore tab: suggested departments, the tree of the campus, and the
 * lists and profiles reached from there. The tests share one student, whose tabs hold the campus,
 * and reach the lists by pressing or through `openScreen`. Several of them check when a list may
 * change: followed or unfollowed rows stay until the list is left, and late rows must not shift
 * it. Others refuse requests, either in the browser with `route` or through `app.control`, and
 * check that the data can still be loaded afterwards.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"
import { openScreen } from "./support/everyScreen"

const app = useApp()
const { button, heading, press, tab } = app

const FREJA = "freja@kivo.test"
const FOLLOW = "/student-app/v3/departments/follow"

/** The button that follows or unfollows a department in a list. */
const followButton = (department: string) =>
  app.page
    .getByRole("button", { name: new RegExp(`^${department}, `) })
    .filter({ visible: true })
    .locator("..")
    .getByRole("button", { name: /^Follow/ })

/** Not the bottom tab of the same name. */
const campusTab = () => app.page.getByRole("tab", { name: "Explore" }).first()

/** Freja's school has no career features: her tabs hold the campus instead. */
const openCampus = async () => {
  await app.openSignedIn(FREJA)
  await tab("Explore").click()
  await followButton("Studenterteatret").waitFor()
}

test("a department that is followed stays in the suggestions until the student leaves them", async () => {
  await openCampus()
  await followButton("Studenterteatret").click()
  await eventually(async () => {
    const [follow] = await app.control.requests(FOLLOW)
    expect(follow).toMatchObject({ method: "POST", body: { departmentKeys: ["oresund-teater"] } })
  })
  // The name pattern of `followButton` fits both "Follow" and "Following", so the same locator
  // still finds the button after the press, and its text has to tell the two states apart.
  expect(await followButton("Studenterteatret").textContent()).toContain("Following")

  // Opening another department and coming back is what counts as leaving the suggestions.
  await press(/^Øresund Studenterforening, /)
  await heading("Øresund Studenterforening").waitFor()
  await press("Back")
  // Waiting for a row that stays shows that the list has been drawn. Without it, the count of 0
  // below could come from an empty page.
  await followButton("Øresund Studenterforening").waitFor()
  expect(await followButton("Studenterteatret").count()).toBe(0)
})

test("the breadcrumbs follow the way down the tree and lead back up", async () => {
  await openCampus()
  await campusTab().click()
  // Marks the place the student is at. `textContent` fails on more than one match, so each reading
  // also requires a single current place.
  const place = app.page.locator("[aria-current=location]")

  // The second half of a double press lands on the next screen's first row.
  await button(/^Øresund Studenterforening \d/).dblclick()
  await heading("Øresund Studenterforening").waitFor()
  expect(await place.textContent()).toBe("Øresund Studenterforening")
  await press(/^Humaniora/)
  await heading("Humaniora").waitFor()
  expect(await place.textContent()).toBe("Humaniora")

  // One step back must be enough here, so the double press above may not have left a second entry
  // in the history.
  await app.page.goBack()
  await heading("Øresund Studenterforening").waitFor()
  expect(await place.textContent()).toBe("Øresund Studenterforening")

  await press(/^Humaniora/)
  await heading("Humaniora").waitFor()
  // The breadcrumb leads straight to the top, past the level between.
  await press("Øresund Universitet")
  await heading("Øresund Universitet").waitFor()
  expect(await place.textContent()).toBe("Øresund Universitet")
})

test("what failed to load is there at the next visit", async () => {
  const nodeData = "**/department-explorer/org-node-data/**"
  // Answered within the browser, for the node data of every place, until `unroute` lifts it.
  await app.page.route(nodeData, (route) => route.fulfill({ status: 400, json: {} }))
  await app.openSignedIn(FREJA)
  await tab("Explore").click()
  await button("Refresh").waitFor()
  await campusTab().click()
  await heading("Øresund Universitet").waitFor()
  // What leads to the student's own place is there from the start.
  await button(/^Øresund Studenterforening/).waitFor()
  await button("Refresh").waitFor()
  // This row belongs to the data that was refused, unlike the one that leads to the student's own
  // place. It appears at the end of the test, once the data has loaded.
  expect(await followButton("Øresund Jazzklub").count()).toBe(0)

  // Nothing presses "Refresh" after this: changing tabs has to be enough to load the data again.
  await app.page.unroute(nodeData)
  await tab("For you").click()
  await followButton("Studenterteatret").waitFor()
  await campusTab().click()
  await followButton("Øresund Jazzklub").waitFor()
})

test("a list stays at its top when rows arrive above the first", async () => {
  // The promise runs its function at once, so `answer` already resolves it by the time the route
  // is set up. This lets the test hold back the reply until it has measured the list.
  let answer = () => {}
  const answered = new Promise<void>((resolve) => (answer = resolve))
  await app.page.route("**/org-node-data/oresund-universitet", async (route) => {
    // The server's own reply is fetched and then enlarged: one union goes in front of the existing
    // rows, and nine copies of the first department, with keys from `club-0` to `club-8`, make the
    // list longer.
    const response = await route.fetch()
    const { orgNodeChildren, attachedDepartments } = await response.json()
    const union = { orgNodeKey: "anatomy", name: "Anatomy", type: "union" }
    const departments = Array.from({ length: 9 }, (_, number) => ({
      ...attachedDepartments[0],
      departmentKey: `club-${number}`,
    }))
    await answered
    const json = { orgNodeChildren: [union, ...orgNodeChildren], attachedDepartments: departments }
    await route.fulfill({ response, json })
  })
  await app.openSignedIn(FREJA)
  await tab("Explore").click()
  await tab("For you").waitFor()
  await campusTab().click()
  await button(/^Øresund Studenterforening/).waitFor()
  const getTop = async () => (await heading("Øresund Universitet").boundingBox())?.y
  // Has to be measured before the reply is let go. If the list scrolled to keep its first row in
  // place, the heading would move and the two values would differ.
  const top = await getTop()

  answer()
  await button(/^Øresund Jazzklub/).waitFor()
  await app.page.waitForTimeout(300) // The list would move only now.
  expect(await getTop()).toBe(top)
})

test("unfollowed departments stay in the list of those followed until it is left", async () => {
  await app.openSignedIn(FREJA, "/department/fyris-spexet")
  await press("Follow")
  await press("Back")
  await tab("Explore").click()
  await press("Profile")
  // The department followed above makes two, so one can be given up and the other kept.
  await app.text("2 Departments").click()

  await followButton("Øresund Jazzklub").click()
  // The first press unfollows and the second follows again, so this department must still be there
  // after the return, while the Jazzklub must be gone.
  await followButton("Fyrisspexet").click()
  await followButton("Fyrisspexet").click()
  await followButton("Øresund Jazzklub").filter({ hasText: "Follow" }).waitFor()
  await press(/^Øresund Jazzklub, /)
  await heading("Øresund Jazzklub").waitFor()
  await press("Back")
  await followButton("Fyrisspexet").waitFor()
  expect(await followButton("Øresund Jazzklub").count()).toBe(0)
})

test("a profile from a list that fails to load says so, and can be asked for again", async () => {
  const path = "/student-app/v5/users/*"
  await app.control.replyWith({ method: "GET", path, status: 400 })
  await app.openSignedIn(FREJA, "/department/oresund-teater")
  await press(/^Users following/)
  await press("Alva Andersson")

  await heading("Alva Andersson").waitFor()
  await button("Refresh").waitFor()
  // A failed load must not look like a student who follows nothing.
  expect(await app.page.getByText("0 Departments").count()).toBe(0)
  await press("Refresh")
  await app.text(/^\d+ Departments?$/).waitFor()
})

test.each([
  ["posts", "departmentPosts"],
  ["followers", "departmentFollowers"],
])("the %s of a department that fails to load say so, and come when asked again", async (_, name) => {
  const path = "/student-app/v3/departments/department/*"
  await app.openSignedIn(FREJA)
  // Set up after signing in, so that it meets the request of the screen opened next.
  await app.control.replyWith({ method: "GET", path, status: 400 })
  await openScreen(app, name, { departmentKey: "oresund-teater", departmentName: "Teater" })
  await app.alert("Something went wrong").waitFor()
  await press("Refresh")
  await app.alert("Something went wrong").waitFor({ state: "detached" })
})

test("a department's place in the tree opens and closes by keyboard", async () => {
  await app.openSignedIn(FREJA, "/department/oresund-teater")
  const link = app.page.getByRole("link", { name: "Belongs to Øresund Studenterforening" })
  await link.focus()
  await app.page.keyboard.press("Enter")
  await app.page.getByRole("dialog").getByRole("button", { name: "Øresund Universitet" }).waitFor()
  await eventually(async () => {
    // A sheet that is still on its way in takes no notice.
    await app.page.keyboard.press("Escape")
    // Focus returns to the link that opened the sheet, so someone using the keyboard carries on
    // from where they were.
    expect(await link.evaluate((element) => element === document.activeElement)).toBe(true)
  })
})
