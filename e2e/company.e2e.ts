/*
 * Walks through the ways in which a student reaches a company: from a post, by a fair's code and
 * on the map. The tests act on the page through the shared `app` and then ask its `control` what
 * the server received, so the screen and the request bodies are checked against each other. Canned
 * answers are handed to `control` before the page that needs them is opened.
 */
import { companyDto, officeDto } from "../app/services/api/company/companyDto.fixture"
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { press } = app

const COMPANIES = "/student-app/v4/companies"

/** What the server has been told, in the order in which it came. */
const bodiesOf = async (change: string) =>
  (await app.control.requests(`${COMPANIES}/${change}`)).map(({ body }) => body)

/** The screen beneath may show the same company, and says so too. */
const message = (text: string) => app.page.getByRole("status").filter({ hasText: text }).last()

test("a student gets from a post to its company, follows it and looks up its offices on the map", async () => {
  await app.openSignedIn("ada@kivo.test", "/companyPost/kvarnby-banken/kvarnby-thesis")
  await app.page.getByRole("link", { name: "Kvarnby Banken" }).click()
  await app.heading("Kvarnby Banken").waitFor()
  await press("Follow")
  await app.button("Following").waitFor()
  // The button may change before the request has been recorded, so the body is polled for. The
  // whole list is compared, which means that a second follow request would fail this too.
  await eventually(async () =>
    expect(await bodiesOf("follow")).toEqual([{ companyKeys: ["kvarnby-banken"] }]),
  )

  await press(/^Locations: /)
  await app.heading("Locations").waitFor()
})

test("a fair's code connects a student once, who can disconnect", async () => {
  const { page } = app
  // The address ends in the company's key and the code's; the connect request must carry both.
  await app.openSignedIn("ada@kivo.test", "/company/havsro-medtech/fair")
  const dialog = page.getByRole("dialog")
  await dialog.getByText("You're now following Havsro Medtech").waitFor()
  await dialog.getByRole("button", { name: "Connect" }).click()
  await message("You're now connected with Havsro Medtech").waitFor()
  expect(await bodiesOf("connect")).toEqual([
    { companies: [{ companyKey: "havsro-medtech", companyQrKey: "fair" }] },
  ])

  await press("Connected")
  await dialog.getByRole("button", { name: "Disconnect" }).click()
  await message("You disconnected from Havsro Medtech").waitFor()
  await app.button("Connect").waitFor()
  expect(await bodiesOf("disconnect")).toEqual([{ companyKeys: ["havsro-medtech"] }])
})

test("a student connects with a company on the map, and is told so over its sheet", async () => {
  const { page } = app
  const office = { ...officeDto("quay", 62.5), longitude: 13 }
  const company = companyDto("havsro-medtech", { name: "Havsro Medtech", officeLocations: [office] })
  await app.openSignedIn()
  // Set before the Career tab is opened, so that the searches made from there find this one
  // company.
  await app.control.replyWith({ method: "POST", path: `${COMPANIES}/by-filter`, body: [company], times: 5 })
  await app.tab("Career").click()
  await press("Map")
  await press("Havsro Medtech")
  await press("Connect")
  // The company's sheet is a dialog as well, so the confirmation on top of it is taken as the last
  // one.
  await page.getByRole("dialog").last().getByRole("button", { name: "Connect" }).click()
  // Fails while anything lies over it.
  await message("You're now connected with Havsro Medtech").click()

  await press("List")
  await page.getByRole("dialog", { name: "Havsro Medtech" }).waitFor({ state: "detached" })
})

test("a code that has run out, or can't be checked, shares nothing", async () => {
  await app.openSignedIn("ada@kivo.test", "/company/havsro-medtech/old-fair")
  await app.alert("The QR code you scanned is inactive.").waitFor()

  await app.control.replyWith({ method: "GET", path: `${COMPANIES}/*/company-qr/*`, status: 404 })
  await app.open("/company/havsro-medtech/fair")
  await app.alert("Please try scanning again.").waitFor()
  // Covers both visits, as nothing is forgotten between them. Follow is looked at too, because a
  // valid code follows the company on arrival.
  expect(await bodiesOf("connect")).toEqual([])
  expect(await bodiesOf("follow")).toEqual([])
})
