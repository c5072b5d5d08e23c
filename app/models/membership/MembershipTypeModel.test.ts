/** @jest-environment node */
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { fullDto, partialDto } from "@/services/api/membership/membershipTypeDto.fixture"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { setUpBackendStores } from "../helpers/setUpBackendStores"
import { logActions } from "../root-store/actionLog"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"
import type { SyncMembershipForm } from "./SyncMembershipForm"

// Swaps the identity provider for its fixture in this whole file, also in the tests over the wire.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

/**
 * Requests are named by method and path: the same text keys a responder and shows up in
 * `requests`.
 */
const TYPE = "get /v4/membership-types/singer"
const SYNC = "post /v3/memberships/sync"
const PERSONAL_NUMBER = "19900101-2384"
const form: SyncMembershipForm = { source: "montania", fields: { personalNumber: PERSONAL_NUMBER } }

/**
 * Loads the full record of one type into a new store. `changes` alter that first reply, and a test
 * can put other `responders` in place later on, for the requests that follow.
 */
const openSinger = async (responders: Parameters<typeof fakeEnvironment>[0] = {}, changes = {}) => {
  const fake = fakeEnvironment({ [TYPE]: () => ({ data: fullDto(changes) }), ...responders })
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  await rootStore.membershipStore.getMembershipType("singer")
  // Emptied in place, as the fake goes on writing to this very array: counts in the tests start
  // after the first load.
  fake.requests.length = 0
  return { ...fake, singer: rootStore.membershipStore.membershipTypeByKey("singer")! }
}

beforeEach(() => {
  // Several tests make requests fail on purpose, so that reports are silenced here.
  jest.spyOn(crashReporter, "reportError").mockReturnValue()
})

test("a review is asked for once, and only a good answer changes the application", async () => {
  const review = "put /v4/membership-types/applications/application/request-review"
  const { singer, requests, responders } = await openSinger({ [review]: () => ({ status: 500 }) })
  await singer.requestApplicationReview()
  // The refused request has left the application as it was loaded.
  expect(singer.application).toMatchObject({ status: "needs_more_info", requestedAnswersUpdate: true })

  responders[review] = () => ({})
  // The second press finds the first one pending and ends without a request. With the refused one
  // from before, that makes two.
  await Promise.all([singer.requestApplicationReview(), singer.requestApplicationReview()])
  expect(requests.filter((request) => request === review)).toHaveLength(2)
  expect(singer.application).toMatchObject({
    status: "pending_review",
    requestedAnswersUpdate: false,
    details: { reviewersNote: null, statusUpdates: { length: 4 } },
  })
})

test("a review whose answer got lost counts as asked for, however the server takes the next press", async () => {
  const review = "put /v4/membership-types/applications/application/request-review"
  const { singer, responders } = await openSinger({ [review]: () => ({ status: 400 }) })
  const { application } = fullDto()
  // Without a reply for the type itself, there is nothing to show that the review was asked for,
  // so the press ends as an error.
  responders[TYPE] = undefined
  expect(await singer.requestApplicationReview()).toBe("error")

  const inReview = { ...application!, status: "pending_review" as const }
  responders[TYPE] = () => ({ data: fullDto({ application: inReview }) })
  // The request would still be answered with 400. What turns this press into "done" is the type's
  // record, which now has the application in review.
  expect(await singer.requestApplicationReview()).toBe("done")
  expect(singer.application?.status).toBe("pending_review")
})

test("a page that was asked for before a withdrawal doesn't bring the application back", async () => {
  const withdraw = "put /v4/membership-types/applications/application/withdraw"
  const old = heldReply()
  const { singer, responders } = await openSinger({ [withdraw]: () => ({}) })
  responders[TYPE] = old.responder
  // The load starts before the withdrawal but gets its reply after it.
  const refresh = singer.getDetails()
  await singer.withdrawApplication()
  old.send({ data: fullDto({ name: "Singers" }) })
  await refresh
  // One late reply, taken in part: the new name comes in, while the application that it still
  // holds is left out.
  expect(singer).toMatchObject({ name: "Singers", application: null })

  // This load is asked for after the withdrawal, so what it says about the application counts
  // again.
  responders[TYPE] = () => ({ data: fullDto() })
  await singer.getDetails()
  expect(singer.application?.key).toBe("application")
})

test("a list from before a withdrawal whose answer got lost doesn't bring the application back", async () => {
  const old = heldReply()
  const { singer, responders } = await openSinger({
    "put /v4/membership-types/applications/application/withdraw": () => ({ status: 400 }),
    "get /v4/membership-types/applications": old.responder,
  })
  const list = singer.rootStore.membershipStore.getMembershipApplications()
  // After the refusal the action loads the type again. That reply has no application, which
  // settles the withdrawal as done and makes the list from before it outdated.
  responders[TYPE] = () => ({ data: fullDto({ application: null }) })
  expect(await singer.withdrawApplication()).toBe("done")
  // The late list still has the application, in the short form without details.
  const { membershipApplicationKey, status, type } = fullDto().application!
  old.send({ data: [partialDto({ application: { membershipApplicationKey, status, type } })] })
  await list
  expect(singer.application).toBeNull()
})

test("a list that was asked for before a purchase doesn't take the membership back", async () => {
  const active = { fullName: "Ada", membershipId: 12, status: "active", timestamp: null } as const
  const old = heldReply()
  const { singer, responders } = await openSinger({ "get /v4/membership-types/owned": old.responder })
  const list = singer.rootStore.membershipStore.getOwnedMemberships()
  // Stands in for the purchase: from here on, the list that is still under way counts as outdated.
  singer.outdateRequests()
  responders[TYPE] = () => ({ data: fullDto({ memberDetails: active, application: null }) })
  await singer.getDetails()
  old.send({ data: [partialDto()] })
  await list
  expect(singer.isActive).toBe(true)

  // The same list, asked for after the purchase, is believed: the membership can end by a newer
  // reply.
  responders["get /v4/membership-types/owned"] = () => ({ data: [partialDto()] })
  await singer.rootStore.membershipStore.getOwnedMemberships()
  expect(singer.isActive).toBe(false)
})

test("a refresh that is asked for during a load follows it, and ends with its own reply", async () => {
  const old = heldReply()
  const { singer, requests, responders } = await openSinger()
  responders[TYPE] = old.responder
  // The first call sends a request. The two after it find that one pending and share a single
  // follow-up load, so three calls make two requests.
  void singer.getDetails()
  void singer.getDetails()
  const refresh = singer.getDetails()
  responders[TYPE] = () => ({ data: fullDto({ name: "Newer" }) })
  // The follow-up load starts when this reply is in, and by then its responder answers with the
  // newer name.
  old.send({ data: fullDto({ name: "Older" }) })
  await refresh
  expect([singer.name, singer.getDetailsStatus, requests.length]).toEqual(["Newer", "done", 2])
})

test("a withdrawn application goes, but not the one that took its place meanwhile", async () => {
  const withdraw = "put /v4/membership-types/applications/application/withdraw"
  const late = heldReply()
  const { singer, responders } = await openSinger({ [withdraw]: late.responder })
  const pressed = singer.withdrawApplication()
  // Another application takes the place while the withdrawal of the first is under way, so the
  // keys no longer match when the reply comes.
  singer.setApplication({ key: "new", status: "pending_review", type: "application" })
  late.send({})
  await pressed
  expect(singer.application?.key).toBe("new")

  // The path has the new key, which shows that the next press ends the application that is there
  // now.
  responders["put /v4/membership-types/applications/new/withdraw"] = () => ({})
  await singer.withdrawApplication()
  expect([singer.application, singer.withdrawApplicationStatus]).toEqual([null, "done"])
})

/**
 * Both refusals have status 400 and differ in their code, which decides the message: 0 gives the
 * one about a missing member, 7 the general one.
 */
const notFound = { error: { code: 0, message: "No such member", metadata: null } }
const closed = { error: { code: 7, message: "Closed", metadata: null } }

test.each([
  ["no such member", "montania", { status: 400, data: notFound }, /^Could not find a member/],
  ["another refusal", "montania", { status: 400, data: closed }, /^Something went wrong/],
  ["another register", "memlist", undefined, /^Something went wrong/],
] as const)("connecting a membership fails with %s", async (_, source, reply, message) => {
  // The row for another register has no reply. Its type has the source "memlist" while the form
  // says "montania", so the action stops before it sends.
  const { singer, requests } = await openSinger(reply && { [SYNC]: () => reply }, { source })
  await singer.syncMembership(form)
  expect(singer.addMembershipStatus).toBe("error")
  expect(singer.addMembershipErrorMessage).toMatch(message)
  // A request was made just in the rows that have a reply for it.
  expect(requests.includes(SYNC)).toBe(reply !== undefined)
})

describe("over the wire", () => {
  const backend = setUpBackendStores()

  // Runs with a good and a refused reply, since each takes another way through the action.
  test.each([200, 400])("the personal number goes to the server and nowhere else (%d)", async (status) => {
    const traces: unknown[] = []
    // Collects whatever reaches the crash reporter or the console, to be searched at the end.
    const keep = (...args: unknown[]) => void traces.push(args)
    jest.spyOn(crashReporter, "breadcrumb").mockImplementation(keep)
    jest.spyOn(crashReporter, "reportError").mockImplementation(keep)
    for (const name of ["log", "debug", "info", "warn", "error"] as const) {
      jest.spyOn(console, name).mockImplementation(keep)
    }
    const rootStore = await backend.signIn("ada@kivo.test")
    // Logs the store's actions, whose arguments include the form with the number.
    logActions(rootStore)
    const { membershipStore } = rootStore
    await membershipStore.getMembershipsByDepartment("teknologkaren")
    const membershipType = membershipStore.membershipTypeByKey("engineers-union")!

    const path = "/student-app/v3/memberships/sync"
    // The reply repeats the number, so that a logged error body would give it away as well.
    const metadata = { source: "montania", personalNumber: PERSONAL_NUMBER }
    const body = { error: { code: 0, message: "No such member", metadata } }
    await backend.control.replyWith({ method: "POST", path, status, body })
    await membershipType.syncMembership(form)

    // The number has to arrive at the server, or its absence elsewhere would prove nothing.
    expect(await backend.control.requests(path)).toMatchObject([{ body: { metadata } }])
    // Makes sure that the action was traced at all: the next check would also pass on an empty
    // list.
    expect(JSON.stringify(traces)).toContain("syncMembership")
    expect(JSON.stringify([traces, rootStore])).not.toContain(PERSONAL_NUMBER)
  })
})
