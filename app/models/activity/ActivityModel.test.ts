/*
 * Checks the activity model inside a whole root store with a fake environment. `load` maps a
 * fixture as if the server had sent it, fills the stores and returns the held activity. The tests
 * then read its views, let time pass, bring newer records or hold back replies, to see which state
 * wins.
 */
import { autorun } from "mobx"

import { activityDto, membershipTypeDto, ticketTypeDto } from "@/services/api/activity/activityDto.fixture"
import { activityMapper } from "@/services/api/activity/activityMapper"
import { extractAndMapDepartments } from "@/services/api/activity/extractAndMapDepartments"
import { extractAndMapMembershipTypes } from "@/services/api/activity/extractAndMapMembershipTypes"
import { type PartialActivityDto, partialActivityMapper } from "@/services/api/activity/partialActivityMapper"
import { partialMembershipTypeMapper } from "@/services/api/membership/partialMembershipTypeMapper"
import { studentDto } from "@/services/api/account/accountDto.fixture"
import { partialPostMapper } from "@/services/api/post/partialPostMapper"
import { postDto } from "@/services/api/post/postDto.fixture"
import { postMapper } from "@/services/api/post/postMapper"
import { NO_REACTIONS } from "@/services/api/reaction/reactionsMapper"
import type { TicketTypeDto } from "@/services/api/ticket/ticketTypeMapper"
import { imageDto } from "@/services/api/value/imageDto.fixture"
import { Time } from "@/utils/Time"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

const load = (
  fields: Parameters<typeof activityDto>[0] = {},
  responders: Parameters<typeof fakeEnvironment>[0] = {},
) => {
  // A store of its own for each call, so that one test doesn't see what another has added.
  const rootStore: RootStore = RootStoreModel.create(initialState, fakeEnvironment(responders).environment)
  const { activityStore } = rootStore
  const dto = activityDto(fields)
  // The activity refers to its departments by key, so these go into the store before it.
  activityStore.setExternalData(extractAndMapDepartments([dto]), extractAndMapMembershipTypes([dto]))
  activityStore.addActivity(activityMapper()(dto))
  const activity = activityStore.activityByKey(dto.activityKey)
  if (!activity) throw new Error("The store refused the activity")
  return { activity, activityStore, rootStore }
}

test("an incomplete link, question, discount or co-host costs neither the activity nor what is beside it", () => {
  jest.spyOn(console, "warn").mockImplementation()
  const url = "https://choir.kivo.test"
  const question = { question: "When?", answer: null, answerUpdatedAt: null }
  const discount = { membershipType: null, discount: { type: "fixed", value: 1 } }
  const { activity, activityStore } = load({
    cohosts: [null as never],
    links: [
      { label: null as never, url },
      { label: "The choir", url },
    ],
    questions: [
      { ...question, createdAt: null as never },
      { ...question, createdAt: 1 },
    ],
    ticketTypes: [
      ticketTypeDto({ ticketTypeKey: "cheaper", membershipTypeDiscounts: [discount as never] }),
      ticketTypeDto(),
    ],
  })
  // Both lists had one broken and one good entry, and only the good one is left.
  const { links, questionStore, ticketTypesMap } = activity.details!
  expect([links?.map(({ title }) => title), questionStore.questionCount]).toEqual([["The choir"], 1])
  // The discount that can't be read takes its whole ticket type with it, so "cheaper" is gone and
  // "standard" stays.
  expect([...ticketTypesMap!.keys()]).toEqual(["standard"])

  // The newer record brings a title but an empty cover image: the title changes, while the picture
  // held before stays.
  activityStore.addActivity(activityMapper()(activityDto({ title: "Gala", coverImage: {} as never })))
  expect([activity.title, activity.coverImage.imageData]).toEqual(["Gala", imageDto])
})

/**
 * The index serves as key, so that several ticket types of one activity don't fall together in the
 * map.
 */
const sell = (...ticketTypes: Partial<TicketTypeDto>[]) =>
  ticketTypes.map((fields, index) => ticketTypeDto({ ticketTypeKey: String(index), ...fields }))

const now = Date.now()
const soldOut = { availableTicketCount: 0 }
const expired = { endDate: now - Time.MINUTE }
/**
 * The spare minute keeps the label at "3h": the time that passes before the test runs would
 * otherwise bring it below three full hours.
 */
const pending = { startDate: now + 3 * Time.HOUR + Time.MINUTE }
const over = { startDate: now - Time.DAY, endDate: now - Time.MINUTE }

// One ticket type on sale is enough for "selling", whatever the others are. Where one is sold out
// and another has ended, the status is "expired", but a single type that is both reads "sold-out".
// The last row shows that the badge follows the end of the activity while the sales status still
// says "selling".
test.each([
  ["no tickets", null, {}, "no-tickets", undefined],
  ["an empty sale", [], {}, "no-tickets", undefined],
  ["one on sale among others", sell(soldOut, expired, {}), {}, "selling", "Tickets available"],
  ["tickets that are counted", sell({}, {}), { showAttendance: true }, "selling", "90 tickets left"],
  ["a release to come", sell(expired, pending), {}, "pending", "Release in 3h"],
  ["an end and a sell-out", sell(soldOut, expired), {}, "expired", "Expired"],
  ["a sell-out, even after the end", sell({ ...soldOut, ...expired }), {}, "sold-out", "Sold out"],
  ["an activity that is over", sell({}), over, "selling", "Event has expired"],
])("status of %s", (_, ticketTypes, fields, salesStatus, label) => {
  const { activity } = load({ ticketTypes, ...fields })
  expect([activity.salesStatus, activity.statusBadge?.label]).toEqual([salesStatus, label])
  // An empty sale still counts as having tickets, and so has extra info even without a badge; only
  // null stands for no tickets.
  expect(activity).toMatchObject({
    hasTickets: ticketTypes !== null,
    hasExtraInfo: ticketTypes !== null || label !== undefined,
  })
})

test("who looks at an activity sees its release come near, its sale begin and its end", () => {
  // Comes before the first `Date.now()`, so that the start date and the model go by the same fake
  // clock.
  jest.useFakeTimers()
  const startDate = Date.now() + 3 * Time.MINUTE
  const { activity } = load({ ticketTypes: sell({ startDate }), endDate: startDate + Time.HOUR })
  const labels: (string | undefined)[] = []
  // Reruns whenever the badge changes. No field of the activity is touched meanwhile, so the
  // passing of time alone has to bring the new labels.
  const stop = autorun(() => labels.push(activity.statusBadge?.label))
  // Two hours take in both the release after 3 minutes and the end after 63.
  jest.advanceTimersByTime(2 * Time.HOUR)
  stop()
  jest.useRealTimers()
  // The set drops repeated labels but keeps the order in which they first came.
  expect([...new Set(labels)]).toEqual([
    "Release in 3m",
    "Release in 2m",
    "Release in 1m",
    "Release in <1m",
    "Tickets available",
    "Event has expired",
  ])
})

// Amounts are in hundredths: 10 000 reads "100 kr". Equal prices show without "From", different
// ones show the lowest after it. Without a currency a price reads "Free", whatever its amount, and
// without ticket types the label is empty.
test.each([
  [null, "SEK", ""],
  [[], "SEK", ""],
  [[0, 0], "SEK", "Free"],
  [[10_000], "SEK", "100 kr"],
  [[10_000, 0], "SEK", "From 0 kr"],
  [[10_000], null, "Free"],
  [[10_000, 5_000], null, "From Free"],
] as const)("prices of %p in %p read %p", (prices, departmentCurrency, label) => {
  const ticketTypes = prices && sell(...prices.map((price) => ({ price })))
  expect(load({ ticketTypes, departmentCurrency }).activity.priceLabel).toBe(label)
})

test("the best discount of the active memberships applies, as soon as one becomes active", () => {
  // Only the membership of "small" is active at first. The others start as expired and are
  // activated one by one.
  const discount = (key: string, amount: number, discountType: "fixed" | "percentage" = "fixed") => ({
    membershipTypeDiscountKey: key,
    discount: amount,
    discountType,
    membershipType: membershipTypeDto(key, key === "small" ? "active" : "expired"),
  })
  // On a price of 100 kr, "tie" takes off 25 percent and "same" 2 500 hundredths, so both end at
  // 75 kr. "best" takes off 4 000 and ends at 60 kr.
  const membershipTypeDiscounts = [
    discount("small", 0),
    discount("tie", 25, "percentage"),
    discount("same", 2_500),
    discount("best", 4_000),
  ]
  // The ticket asks for the membership of "tie", so it can be put in the cart from the moment that
  // one becomes active, whatever discounts applied before.
  const requiredMembershipTypes = {
    combinationType: "any" as const,
    membershipTypes: [membershipTypeDto("tie")],
  }
  const { activity, rootStore } = load({
    ticketTypes: sell({ membershipTypeDiscounts, requiredMembershipTypes }),
  })
  const ticketType = activity.ticketTypes![0]!
  const state = () => {
    const { appliedMembershipDiscount, hasAppliedDiscount, priceLabels, canBeAddedToCart } = ticketType
    const { netPriceLabel } = priceLabels
    return [appliedMembershipDiscount?.key, hasAppliedDiscount, netPriceLabel, canBeAddedToCart]
  }
  // Adds the membership type again under the same key, now active. The activity isn't loaded anew:
  // its ticket type has to pick up the change from the store.
  const activate = (key: string) => {
    const snapshot = partialMembershipTypeMapper()(membershipTypeDto(key, "active"))
    rootStore.membershipStore.addMembershipTypes([snapshot!])
  }

  // A discount of 0 is chosen when there is no better one, yet it doesn't count as an applied
  // discount.
  expect(state()).toEqual(["small", false, "100 kr", false])
  activate("same")
  expect(state()).toEqual(["same", true, "75 kr", false])
  activate("tie")
  // Both now take off the same. "tie" applies, which comes earlier in the list though it became
  // active later.
  expect(state()).toEqual(["tie", true, "75 kr", true])
  expect(activity.priceLabel).toBe("75 kr")
  activate("best")
  expect(state()).toEqual(["best", true, "60 kr", true])
  // "tie" comes both with a discount and as the required membership, but is listed once.
  expect(activity.associatedMemberships.map(({ key }) => key)).toEqual(["small", "tie", "same", "best"])
  expect(activity.hasUnconnectedMemberships).toBe(false)
})

// With no memberships asked for, "any" fails and "all" holds. An unsupported one counts as if the
// user had it: it satisfies "any" beside an expired one and doesn't stand in the way of "all",
// where the expired one still does.
test.each([
  ["any", ["active", "expired"], true],
  ["all", ["active", "expired"], false],
  ["all", ["active", "active"], true],
  ["any", [], false],
  ["all", [], true],
  ["any", ["expired", "unsupported"], true],
  ["all", ["expired", "unsupported"], false],
  ["all", ["active", "unsupported"], true],
] as const)("%s of the memberships %p: eligible %p", (combinationType, statuses, isEligible) => {
  // "unsupported" is no status of the server here but stands for a membership from another source.
  const membershipTypes = statuses.map((status, index) =>
    status === "unsupported"
      ? { ...membershipTypeDto(String(index)), source: "unicore" as const }
      : membershipTypeDto(String(index), status),
  )
  const { activity } = load({
    ticketTypes: sell({ requiredMembershipTypes: { combinationType, membershipTypes } }),
  })
  expect(activity.ticketTypes?.[0]?.accountIsEligible).toBe(isEligible)
})

// A ticket can go into the cart some time ahead of its release: 23 hours before it can, 25 hours
// before it can't. A negative lead means that the release has passed; then a sell-out or the end
// of the sale still prevents it.
test.each([
  [23 * Time.HOUR, {}, true],
  [25 * Time.HOUR, {}, false],
  [-Time.HOUR, {}, true],
  [-Time.HOUR, soldOut, false],
  [-Time.HOUR, expired, false],
])("released in %d ms with %p: can be put in the cart %p", (lead, fields, canBeAddedToCart) => {
  const { activity } = load({ ticketTypes: sell({ startDate: Date.now() + lead, ...fields }) })
  expect(activity.ticketTypes?.[0]?.canBeAddedToCart).toBe(canBeAddedToCart)
})

test("an event without an address to write to, or with a cohost that can't be read, still shows", () => {
  const contact = { email: null, name: "Ada Lind" }
  const { activity } = load({ contact })
  expect(activity.details?.contactDetails).toMatchObject({ email: null, name: "Ada Lind" })

  // The second cohost has no name, so the mapper leaves it out and keeps the first.
  const cohosts = [{ departmentKey: "band", name: "The band" }, { departmentKey: "orchestra" }]
  const dto = { ...activityDto(), hasTickets: false, cohosts } as unknown as PartialActivityDto
  expect(partialActivityMapper()(dto).slimCohosts).toMatchObject([{ key: "band" }])
})

test("a list that brings a held activity again keeps its details, posts and marks", () => {
  const { activity, activityStore } = load({ ticketTypes: sell({}) })
  const { ticketTypes } = activity
  // A record from a list has no details, so those of the full record have to stay.
  activityStore.addActivities([partialActivityMapper("feed")({ ...activityDto(), hasTickets: true })])
  activity.addPosts([postMapper(postDto())])

  const again = { ...activityDto({ title: "Moved" }), hasTickets: true }
  activityStore.addActivities([partialActivityMapper("calendar")(again)])
  // The feed mark came with the first list, the calendar mark with the second; neither takes the
  // other off.
  expect(activity).toMatchObject({ title: "Moved", isFeedItem: true, isCalendarItem: true, hasPosts: true })
  // `toBe` asks for the very same node: an equal copy would mean that the details had been
  // replaced.
  expect(activity.ticketTypes?.[0]).toBe(ticketTypes?.[0])
  expect(activity.details?.host?.name).toBe("The choir")
})

test("a post that comes in before the answer to it keeps what others have done with it", async () => {
  // The reply waits until `send`, so the test decides what comes in before it.
  const answer = heldReply()
  const autoSubscriberDto = { ...studentDto, appSettings: { enableAutoSubscribeToPost: true } }
  const { activity, rootStore } = load(
    {},
    { "get /v4/account": () => ({ data: autoSubscriberDto }), "post v5/posts": answer.responder },
  )
  // Without an account `createPost` would end in "error" at once. The account also brings the
  // setting that subscribes its user to new posts.
  await rootStore.accountService.getAccount()
  const creation = activity.createPost({ message: "Who is coming?", fileUploadKeys: [] })
  const reactions = { ...NO_REACTIONS, fireCount: 1 }
  // A list brings the same post first, with two comments and a reaction that the answer knows
  // nothing of.
  rootStore.postStore.addPosts([partialPostMapper(postDto({ postCommentCount: 2, reactions }))])
  answer.send({ data: { postKey: "post", files: null } })
  expect(await creation).toBe("done")
  const [post] = activity.postsByCreatedAt
  // The counts are those of the list, the subscription comes from the user's setting.
  expect(post).toMatchObject({ commentCount: 2, subscribed: true, reactions: { fireCount: 1 } })
})

test.each<[string, Record<string, unknown>[]]>([
  ["the answer to it", [{}]],
  ["the next try, as that answer got lost", [{ status: 500 }, {}]],
])("a question that comes in before %s shows once", async (_, answers) => {
  const asked = { question: "Where?", answer: "At the castle", createdAt: 1, answerUpdatedAt: 2 }
  const full = activityDto({ questions: [asked] })
  // The first load of the activity fails, later ones bring the full record with the question in
  // it.
  const loads = [{ status: 500 }]
  const path = "/v3/activities/activity/concert"
  const responders: Parameters<typeof load>[1] = {
    [`get ${path}`]: () => loads.shift() ?? { data: full },
  }
  const { activity, activityStore } = load({ questions: [] }, responders)
  const { questionStore } = activity.details!
  // Each reply belongs to one try. In the second row the first try ends in a 500 and the second
  // goes through.
  for (const reply of answers) {
    const answer = heldReply()
    // The fake environment was given this same object, so a responder set now answers the request
    // that follows.
    responders[`post ${path}/questions`] = answer.responder
    const post = questionStore.postQuestion("Where?")
    // The question arrives with the full record while the request for it is still open.
    activityStore.addActivity(activityMapper()(full))
    answer.send(reply)
    await post
  }
  expect(questionStore.postQuestionStatus).toBe("done")
  // One entry, though the question came both with the record and through the user's own request.
  expect(questionStore.faqItems).toEqual([{ question: "Where?", answer: "At the castle" }])
})
