/*
 * Runs the membership store inside a whole root store, with server replies faked per request. The
 * tests follow records as they arrive by different routes, such as a type's own page, lists, the
 * feed and claims, and check what the merged result shows. Several tests swap or hold back a reply
 * midway to see how later data changes what is already held.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { fullDto, partialDto } from "@/services/api/membership/membershipTypeDto.fixture"
import type { PartialMembershipTypeDto } from "@/services/api/membership/partialMembershipTypeMapper"
import { logger } from "@/utils/logger/LoggerIndex"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"
import { isFullMembershipType } from "./membershipTypeGuards"

/**
 * Responders are looked up by method and path, so these texts must match the requests that the
 * store sends.
 */
const TYPE = "get /v4/membership-types/singer"
const APPLICATIONS = "get /v4/membership-types/applications"
const FEED = "get /v4/membership-types/feed"

/**
 * Answers the singer type's own page by default. A test's responders are spread last and so can
 * replace that answer.
 */
const open = (responders: Parameters<typeof fakeEnvironment>[0] = {}) => {
  const fake = fakeEnvironment({ [TYPE]: () => ({ data: fullDto() }), ...responders })
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  const { membershipStore } = rootStore
  const loadSinger = async () => {
    await membershipStore.getMembershipType("singer")
    return membershipStore.membershipTypeByKey("singer")!
  }
  // The spread also hands out the responders, which a test may reassign later to change the next
  // reply.
  return { ...fake, rootStore, membershipStore, loadSinger }
}

/**
 * Has the same key as the application in the full fixture, so that a list speaks of the
 * application already held.
 */
const application = {
  membershipApplicationKey: "application",
  status: "pending_review",
  type: "application",
} as const
/**
 * An active member without an end: the null timestamp is what makes this a lifetime membership.
 */
const active = { fullName: "Ada", membershipId: 12, status: "active", timestamp: null } as const

test("a list keeps what a type's own page showed, and takes away the application that is over", async () => {
  const { membershipStore, loadSinger, responders } = open()
  const singer = await loadSinger()
  expect(singer.application).toMatchObject({ requestedAnswersUpdate: true, shouldRequestReview: false })
  expect(singer.application?.details?.reviewersNote).toBe("Which voice?")

  const list = (changes: Partial<PartialMembershipTypeDto>) => {
    responders[APPLICATIONS] = () => ({ data: [partialDto(changes)] })
    return membershipStore.getMembershipApplications()
  }
  await list({ name: "Singers", application, memberDetails: active })
  // The list's record is partial, yet the details loaded before must survive it.
  expect(isFullMembershipType(singer)).toBe(true)
  expect(singer).toMatchObject({ name: "Singers", isLifetimeMember: true, requiresReview: true })
  // The status is the list's, while the note is still the one from the type's own page.
  expect(singer.application).toMatchObject({
    status: "pending_review",
    details: { reviewersNote: "Which voice?" },
  })

  // Another key means another application, so the old details must not be carried over to it. The
  // record also lacks member details, which ends the membership held so far.
  await list({ application: { ...application, membershipApplicationKey: "another" } })
  expect(singer.application).toMatchObject({ key: "another", details: undefined })
  expect(singer.memberDetails).toBeNull()

  await list({ application: null })
  expect(singer.application).toBeNull()
  expect(membershipStore.hasApplications).toBe(false)
  // Losing the application doesn't cost the type its own details.
  expect(singer.details?.description).toBe("For those who sing")
})

test("one damaged type costs neither the others of its list nor what is held of it", async () => {
  const report = jest.spyOn(logger, "error").mockReturnValue()
  const { membershipStore, loadSinger } = open({
    // The damaged record has the key of the type already held, the other one is new. The first
    // must be reported and skipped, the second added.
    [APPLICATIONS]: () => ({
      data: [partialDto({ name: null as never }), partialDto({ membershipTypeKey: "b", name: "B" })],
    }),
  })
  await loadSinger()
  await membershipStore.getMembershipApplications()
  // "Singer" keeps its name and its place, since the map lists entries in the order in which they
  // were first added.
  expect(membershipStore.membershipTypeList.map(({ name }) => name)).toEqual(["Singer", "B"])
  expect(report).toHaveBeenCalledTimes(1)
})

test("an end that can't be read isn't for ever", async () => {
  jest.spyOn(crashReporter, "reportError").mockReturnValue()
  const period = { membershipPeriodKey: "term", alreadyOwned: false, listPrice: 1, name: "Term" }
  // The start is built from a local date, so that the label reads 1 Jan in whatever time zone the
  // test runs.
  const dates = { saleStart: 1, saleEnd: 2, validFrom: new Date(2025, 0, 1).getTime(), validTo: "soon" }
  const data = fullDto({
    memberDetails: { ...active, timestamp: "soon" },
    membershipPeriods: [{ ...period, ...dates }],
    userMembershipPeriods: [
      { membershipKey: "m", membershipPeriodKey: "term", validFrom: 1, validTo: "soon" },
    ],
  })
  const { loadSinger } = open({ [TYPE]: () => ({ data }) })
  const singer = await loadSinger()
  // An unreadable timestamp must not pass for the null of a lifetime member. The student's own
  // period with an unreadable end is left out of the list.
  expect(singer).toMatchObject({ isActive: true, isLifetimeMember: false, userPeriodList: [] })
  // A period on sale stays, and its label is left open at the end.
  expect(singer.periodList).toMatchObject([{ isLifetime: false, periodLabel: "1 Jan 2025 –" }])
})

test("an unsupported register's types are left out until their flag is on", async () => {
  // Kept so that the global flags can be put back for the tests that follow.
  const flags = globalThis.__FLAGS__
  const data = fullDto({ source: "unicore" })
  const { membershipStore } = open({ [TYPE]: () => ({ data }) })
  await membershipStore.getMembershipType("singer")
  // Leaving the type out isn't a failure: the request still ends as "done".
  expect([membershipStore.getMembershipTypeStatus, membershipStore.membershipTypeList]).toEqual(["done", []])

  globalThis.__FLAGS__ = { ...flags, UNICORE: true }
  // Asks again, because the type was dropped from the first reply and isn't waiting in the store.
  await membershipStore.getMembershipType("singer")
  // Put back ahead of the expectation, so a failing one doesn't leave the flag on.
  globalThis.__FLAGS__ = flags
  expect(membershipStore.membershipTypeList).toHaveLength(1)
})

test("required memberships count once the store holds them, and follow the student's own", async () => {
  // Three types are required, but "hidden" belongs to an unsupported register and doesn't reach
  // the store, which leaves a count of 2.
  const required = ["a", "b", "hidden"].map((membershipTypeKey) =>
    partialDto({ membershipTypeKey, source: membershipTypeKey === "hidden" ? "unicore" : "kivo" }),
  )
  // Builds the reply anew for each request, so changes to the array above show up in the next one.
  const requiring = (combinationType: "all" | "any") => ({
    data: fullDto({ requiredMembershipTypes: { combinationType, membershipTypes: required } }),
  })
  const { membershipStore, loadSinger, responders } = open({ [TYPE]: () => requiring("any") })
  const singer = await loadSinger()
  // The student may hold the one that only the server knows.
  expect([singer.requiredMembershipCount, singer.requiresAdditionalMemberships]).toEqual([2, false])
  // Without the hidden type the app knows both candidates. The student holds neither, so one more
  // membership is needed.
  required.pop()
  await singer.getDetails()
  expect([singer.requiredMembershipCount, singer.requiresAdditionalMemberships]).toEqual([2, true])

  // Type "a" becomes active through another list, and the singer type must follow without being
  // loaded again. One of two is enough for "any".
  responders[APPLICATIONS] = () => ({ data: [partialDto({ membershipTypeKey: "a", memberDetails: active })] })
  await membershipStore.getMembershipApplications()
  expect(membershipStore.activeMembershipKeys).toEqual(["a"])
  expect([singer.activeRequiredMembershipCount, singer.requiresAdditionalMemberships]).toEqual([1, false])

  // Keeps "a" active in the new reply, so that "all" is tried with one of two memberships held.
  required[0] = partialDto({ membershipTypeKey: "a", memberDetails: active })
  responders[TYPE] = () => requiring("all")
  await singer.getDetails()
  expect(singer.requiresAdditionalMemberships).toBe(true)
})

test("the feed goes on after a page that holds unsupported types, and starts again on a refresh", async () => {
  const pages: unknown[] = []
  const page = (size: number, source: "kivo" | "unicore" = "kivo") =>
    Array.from({ length: size }, (_, index) =>
      partialDto({ membershipTypeKey: `${pages.length}-${index}`, source: index === 0 ? source : "kivo" }),
    )
  // Each page starts with one unsupported type, so 6, 19 and 2 types remain, 27 together.
  const sizes = [7, 20, 3]
  const { membershipStore } = open({
    [FEED]: (query) => {
      // Recorded before the page is built, as the count of requests picks the size and makes the
      // keys differ from page to page.
      pages.push(query)
      return { data: page(sizes[pages.length - 1] ?? 0, "unicore") }
    },
  })
  // The second call comes while the first is pending and sends nothing, although it asks for a
  // refresh.
  await Promise.all([membershipStore.getMembershipFeed(), membershipStore.getMembershipFeed(true)])
  await membershipStore.getMembershipFeed()
  await membershipStore.getMembershipFeed()
  // The third page brought 3 of 20 and was the last, so this call sends nothing.
  await membershipStore.getMembershipFeed()
  expect(membershipStore.feed).toHaveLength(27)
  await membershipStore.getMembershipFeed(true)

  // Offsets count the types received, not those kept: the second page starts at 7 although 6 were
  // stored. A refresh returns to offset 0 with the usual limit of 20.
  expect(pages).toEqual([
    { offset: 0, limit: 7 },
    { offset: 7, limit: 20 },
    { offset: 27, limit: 20 },
    { offset: 0, limit: 20 },
  ])
})

test("the feed shows the pinned type first, then the newest, also after a type came from elsewhere", async () => {
  // The pinned type is the oldest here, so only its key can bring it to the front.
  const types = [
    { membershipTypeKey: "old", createdAt: 1 },
    { membershipTypeKey: "new", createdAt: 3 },
    { membershipTypeKey: __ENV__.PINNED_MEMBERSHIP_TYPE_KEY, createdAt: 0 },
    { membershipTypeKey: "middle", createdAt: 2 },
  ].map(partialDto)
  const { membershipStore } = open({
    [FEED]: () => ({ data: types }),
    // Brings one feed type again and one that isn't from the feed; the second must not show up
    // there.
    [APPLICATIONS]: () => ({ data: [types[1], partialDto()] }),
  })
  await membershipStore.getMembershipFeed()
  await membershipStore.getMembershipApplications()
  expect(membershipStore.feed.map(({ createdAt }) => createdAt.getTime())).toEqual([0, 3, 2, 1])
})

test("the latest invitation's outcome is kept, with its key, whichever answer comes last", async () => {
  const late = heldReply()
  const claimOf = (key: string) => `put /v4/membership-types/invites/${key}/claim`
  const { membershipStore } = open({
    [claimOf("first")]: () => ({ data: { membershipTypeKey: "a", status: "success" } }),
    [claimOf("slow")]: late.responder,
    // "maybe" isn't a known claim status.
    [claimOf("odd")]: () => ({ data: { membershipTypeKey: "a", status: "maybe" } }),
  })
  await membershipStore.claimMembershipType("first")

  // Left unawaited: its reply is held back until the later claim has been answered.
  const slow = membershipStore.claimMembershipType("slow")
  await membershipStore.claimMembershipType("first")
  // The older claim is answered last and must not replace the newer outcome.
  late.send({ data: { membershipTypeKey: "b", status: "success" } })
  await slow
  expect(membershipStore.claimedMembership).toMatchObject({
    membershipApplicationKey: "first",
    membershipTypeKey: "a",
  })

  jest.spyOn(logger, "error").mockReturnValue()
  await membershipStore.claimMembershipType("odd")
  // A status outside the enumeration has to end the request as an error.
  expect(membershipStore.claimMembershipTypeStatus).toBe("error")
})
