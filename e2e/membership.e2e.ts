/*
 * Follows memberships through the app: connecting one from an outside registry, opening
 * invitations by their links, and moving from a membership to its requirement, its periods and its
 * renewal. The first test also collects what the app logs, sends and stores along the way, and
 * searches it for the personal number at the end.
 */
import { useApp } from "./support/app"

const app = useApp()
const { button, heading, press, tab } = app

/**
 * The one path whose requests may carry the personal number; the search for traces leaves it out.
 */
const SYNC = "/student-app/v3/memberships/sync"
const PERSONAL_NUMBER = "010412-2387"
/** The bottom tab comes after the explorer's own. */
const openMemberships = () => app.page.getByRole("tab", { name: "Memberships" }).last().click()
/** A copy of it stands before it while it is measured. */
const description = (text: string) => app.page.getByText(text).last()

test("a membership from an outside registry joins the student's card, and the personal number stays nowhere", async () => {
  const traces: string[] = []
  // Listens from before the app opens, so that messages from its start are searched too.
  app.page.on("console", (message) => traces.push(message.text()))
  await app.openSignedIn()
  await openMemberships()
  await press(/^Teknologkåren Fyris/)
  await press("Connect membership")
  await app.text("Must be a valid Swedish personal identity number").waitFor()

  await app.field("Personal number").fill("990101-1234")
  await press("Connect membership")
  await app.alert("Could not find a member").waitFor()
  // Typed with a space on either side, while the request below is expected to hold the number
  // without them.
  await app.field("Personal number").fill(` ${PERSONAL_NUMBER} `)
  await press("Connect membership")
  const success = app.page.getByText("The membership has been successfully added to your account")
  await success.waitFor()

  const requests = await app.control.requests()
  // The last request counts, as an earlier attempt was made with another number.
  expect(requests.filter(({ path }) => path === SYNC).at(-1)?.body).toEqual({
    membershipTypeKey: "engineers-union",
    metadata: { source: "montania", personalNumber: PERSONAL_NUMBER },
  })
  traces.push(JSON.stringify(requests.filter(({ path }) => path !== SYNC)))
  // Covers cookies, local storage and, as asked for here, IndexedDB.
  traces.push(JSON.stringify(await app.page.context().storageState({ indexedDB: true })))
  // Filtering instead of a yes or no makes a failure print the very trace that holds the number.
  expect(traces.filter((trace) => trace.includes(PERSONAL_NUMBER))).toEqual([])

  await press("Back")
  await press(/^Teknologkåren Fyris/)
  await button("Connect membership").waitFor()
  // The message belongs to the moment of connecting and must not return with the page.
  expect(await success.count()).toBe(0)
  await press("Back")

  await press("Profile")
  // The `s` flag lets the dot cross line breaks between the parts of the card.
  await button(/\+1.*Ada Lindqvist/s).click()
  await heading("My memberships").waitFor()
  await button(/^Teknologkåren Fyris.*Ada Lindqvist/s).waitFor()
})

test("an invitation's link shows its membership, and another student's link says that it is taken", async () => {
  // Made out to another student than the one who signs in below.
  const { membershipApplicationKey } = await app.control.inviteMember("formula-team", "otto@kivo.test")
  await app.openSignedIn()
  await app.open("/membershipInvite/invitation-quay")
  await description("Work six evenings").waitFor()
  await button("View invite").waitFor()

  // Holds back the membership's details for 3 seconds, so the notice that the invitation is taken
  // has to appear without them. The description at the end shows that they still arrive.
  await app.control.replyWith({
    method: "GET",
    path: "/student-app/v4/membership-types/formula-team",
    delayMs: 3000,
  })
  await app.open(`/membershipInvite/${membershipApplicationKey}`)
  await app.text("This invite has already been claimed by another account").waitFor()
  expect(await button("View invite").count()).toBe(0)
  await description("The forty who build the car").waitFor()
})

test("a membership leads to what it requires, and to its periods", async () => {
  await app.openSignedIn()
  await openMemberships()
  await tab("My memberships").click()
  await press(/^Datasektionen/)
  await press("Membership history")
  await app.text("Expired").waitFor()
  // The required membership opens above this one, so a single step back returns to where it can be
  // renewed.
  await press(/^Fyrisvalla Studentkår/)
  await description("Your voice at the university").waitFor()
  await press("Back")
  await press("Renew membership")
  await heading("Purchase membership").waitFor()
})
