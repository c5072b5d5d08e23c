import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { press } = app

const COMPANIES = "/student-app/v4/companies"

/** What the server has been told, in the order in which it came. */
const bodiesOf = async (change: string) =>
  (await app.control.requests(`${COMPANIES}/${change}`)).map(({ body }) => body)

test("a student gets from a post to its company, follows it and looks up its offices", async () => {
  await app.openSignedIn("ada@kivo.test", "/companyPost/tidvattnet-logistik/tidvattnet-bikes")
  await press("Tidvattnet Logistik")
  await app.heading("Tidvattnet Logistik").waitFor()
  await press("Follow")
  await app.button("Following").waitFor()
  await eventually(async () =>
    expect(await bodiesOf("follow")).toEqual([{ companyKeys: ["tidvattnet-logistik"] }]),
  )

  await press("View all")
  await app.heading("Locations").waitFor()
  expect(await app.page.getByRole("link", { name: /Fjellheim/ }).count()).toBe(1)
})

test("a fair's code connects a student once, who can disconnect", async () => {
  const { page } = app
  await app.openSignedIn("ada@kivo.test", "/company/pixelverket/fair")
  const dialog = page.getByRole("dialog")
  await dialog.getByText("You're now following Pixelverket").waitFor()
  await dialog.getByRole("button", { name: "Connect" }).click()
  await page.getByText("You're now connected with Pixelverket").waitFor()
  expect(await bodiesOf("connect")).toEqual([
    { companies: [{ companyKey: "pixelverket", companyQrKey: "fair" }] },
  ])

  await press("Connected")
  await dialog.getByRole("button", { name: "Disconnect" }).click()
  await page.getByText("You disconnected from Pixelverket").waitFor()
  await app.button("Connect").waitFor()
  expect(await bodiesOf("disconnect")).toEqual([{ companyKeys: ["pixelverket"] }])
})

test("a code that has run out, or can't be checked, shares nothing", async () => {
  await app.openSignedIn("ada@kivo.test", "/company/pixelverket/old-fair")
  await app.alert("The QR code you scanned is inactive.").waitFor()

  await app.control.replyWith({ method: "GET", path: `${COMPANIES}/*/company-qr/*`, status: 404 })
  await app.open("/company/pixelverket/fair")
  await app.alert("Please try scanning again.").waitFor()
  expect(await bodiesOf("connect")).toEqual([])
  expect(await bodiesOf("follow")).toEqual([])
})
