/** @jest-environment node */
import { logger } from "@/utils/logger/LoggerIndex"

import { setUpBackendStores } from "../helpers/setUpBackendStores"

// Jest lifts this call above the imports, so the stores already get the fixture when they load.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const API = "/student-app/v4/companies"
const KEY = "nordljus-energi"
const record = { element: "btn", context: "comp_detl" }

/**
 * Shared by all tests here, which is why `open` has to bring the company back to a known state.
 */
const backend = setUpBackendStores()

/**
 * Signs in, loads the company and the follow count, and undoes what an earlier test may have left
 * behind.
 */
const open = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { companyStore: store } = rootStore
  await Promise.all([store.getCompany({ companyKey: KEY }), store.getFollowCount()])
  const company = store.companyByKey(KEY)!
  // Each test begins with a company that the student neither follows nor is connected to.
  if (company.following) await company.toggleFollowing(record)
  if (company.isConnected) await company.disconnect(record)
  // Comes after the resets, so that their requests don't turn up among those a test looks at.
  await backend.control.forgetRequests()
  // The count is read last, since unfollowing above may have lowered it.
  return { rootStore, store, company, count: store.followCount! }
}

// Each row gives the reply to the follow, the reply to the unfollow, and whether the student
// follows in the end. In the last row the follow was taken and the unfollow refused, so the
// student still follows.
test.each([
  ["both are taken", {}, {}, false],
  ["the first is refused late", { delayMs: 500, status: 400 }, {}, false],
  ["the second is refused", {}, { status: 400 }, true],
])("following and unfollowing at once: %s", async (_, follow, unfollow, isFollowing) => {
  const { store, company, count } = await open()
  await backend.control.replyWith({ method: "PUT", path: `${API}/follow`, ...follow })
  await backend.control.replyWith({ method: "PUT", path: `${API}/unfollow`, ...unfollow })

  const presses = [company.toggleFollowing(record)]
  // Checked before anything is awaited: the flag and the count change within the press itself.
  expect([company.following, store.followCount]).toEqual([true, count + 1])
  presses.push(company.toggleFollowing(record))
  await Promise.all(presses)
  // `Number` turns the outcome into the change in the count: 1 if the student still follows,
  // otherwise 0.
  expect([company.following, store.followCount]).toEqual([isFollowing, count + Number(isFollowing)])
})

test("connecting by a QR code names the code, to the server and in the record", async () => {
  const { company } = await open()
  // Stands in for the real logger, so the calls can be read and nothing is recorded.
  const log = jest.spyOn(logger, "record").mockResolvedValue()
  const press = company.connect(record, "fair")
  // The promise is still open here, so this is what the user sees while waiting.
  expect([company.isConnected, company.connectStatus]).toEqual([true, "pending"])
  await press
  expect([company.isConnected, company.connectStatus]).toEqual([true, "done"])
  expect((await backend.control.requests(`${API}/connect`))[0]?.body).toEqual({
    companies: [{ companyKey: KEY, companyQrKey: "fair" }],
  })
  // `rootCompanyKeys` comes from the model and `companyQrKey` from the press, so this also checks
  // that one set of entities doesn't replace the other.
  expect(log.mock.calls[0]?.[0]).toMatchObject({
    ...{ action: "tgln", target: "comp_qr", entities: { companyQrKey: "fair", rootCompanyKeys: [KEY] } },
    metadata: { auto_confirm_enabled: false },
  })
  log.mockRestore()

  // A second scan that fails doesn't end the connection.
  await backend.control.replyWith({ method: "PUT", path: `${API}/connect`, status: 400 })
  await company.connect(record, "fair")
  // The press failed, which the status tells, but the connection from the first scan stands.
  expect([company.isConnected, company.connectStatus]).toEqual([true, "error"])
})

test("a code that is scanned while a plain connect is still out goes to the server after it", async () => {
  const { company } = await open()
  // The delay keeps the plain connect under way while the two other presses are made.
  await backend.control.replyWith({ method: "PUT", path: `${API}/connect`, delayMs: 500 })
  await Promise.all([company.connect(record), company.disconnect(record), company.connect(record, "fair")])
  expect([company.isConnected, company.connectStatus]).toEqual([true, "done"])
  // The requests are listed in order, so the plain connect has to come first and the code second.
  expect(await backend.control.requests(`${API}/connect`)).toMatchObject([
    { body: { companies: [{ companyKey: KEY, companyQrKey: null }] } },
    { body: { companies: [{ companyKey: KEY, companyQrKey: "fair" }] } },
  ])
})

test("disconnecting during a slow connect ends disconnected, here and at the server", async () => {
  const { store, company } = await open()
  await backend.control.replyWith({ method: "PUT", path: `${API}/connect`, delayMs: 500 })
  await Promise.all([company.connect(record), company.disconnect(record)])
  // The connect was replaced by the later press, so it ends as idle and not as done, though its
  // request was sent.
  expect([company.connectStatus, company.disconnectStatus]).toEqual(["idle", "done"])
  expect((await backend.control.requests()).filter(({ method }) => method === "PUT")).toMatchObject([
    { path: `${API}/connect`, body: { companies: [{ companyKey: KEY, companyQrKey: null }] } },
    { path: `${API}/disconnect` },
  ])
  // Loads the company afresh. With no press under way the model takes over the server's value, so
  // the next line shows what the server holds.
  await store.getCompaniesByKeys([KEY], "comp")
  expect(company.isConnected).toBe(false)
})

test("a code's answer is kept when a later check fails, and only active codes register a scan", async () => {
  const { store } = await open()
  // Counts over all requests since `open`, so the numbers below add up across the test.
  const scans = async () =>
    (await backend.control.requests()).filter(({ path }) => path.endsWith("/register-scan")).length
  const fail = (key: string) =>
    backend.control.replyWith({ method: "GET", path: `${API}/${KEY}/company-qr/${key}`, status: 400 })

  await store.getCompanyQr(KEY, "old-fair")
  await fail("new")
  await store.getCompanyQr(KEY, "new")
  // The first answer came from the server. The second code has had no answer yet, so its failure
  // is stored.
  expect([store.companyQrIsActive("old-fair"), store.companyQrIsActive("new")]).toEqual([false, "error"])
  expect(await scans()).toBe(0)

  // The failing reply served for one request only, so this check gets through and stores true.
  await store.getCompanyQr(KEY, "new")
  await fail("new")
  await store.getCompanyQr(KEY, "new")
  // The answer and the status part ways: the code still counts although the last check failed.
  expect(store.companyQrIsActive("new")).toBe(true)
  expect(store.getCompanyQrStatus).toBe("error")
  // Only the one successful check of an active code has registered a scan.
  expect(await scans()).toBe(1)
})

test("a slow reply to an earlier search doesn't replace a later one's result", async () => {
  const { store } = await open()
  // Holds back the first search and lets it find nothing. If its reply were taken, the list below
  // would be empty.
  await backend.control.replyWith({ method: "POST", path: `${API}/search`, delayMs: 500, body: [] })
  await Promise.all([store.search("x"), store.search("nordljus")])
  expect(store.searchResult.map(({ key }) => key)).toEqual([KEY])
  // Searching for an empty text leaves no result behind.
  await store.search("")
  expect(store.searchResult).toEqual([])
})
