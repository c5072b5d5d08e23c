/*
 * Checks how the ticket store takes in replies: which status the dates give, what is merged or
 * kept when records are incomplete, and what happens when loads fail or overlap. Most tests feed a
 * queue of replies to a store with a fake environment, while the last two hold replies back to
 * control the order in which they arrive. Records are cast to never where they break the types on
 * purpose.
 */
import { ticketDto } from "@/services/api/ticket/ticketDto.fixture"
import { ticketMapper } from "@/services/api/ticket/ticketMapper"
import { imageDto } from "@/services/api/value/imageDto.fixture"
import { Time } from "@/utils/Time"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

const setup = (...replies: { status?: number; data?: unknown }[]) => {
  // Replies are used up in order. Once none is left, a load is answered with 500, which is how a
  // test gets a failure after a success.
  const { environment } = fakeEnvironment({ "get /v4/tickets": () => replies.shift() ?? { status: 500 } })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  return rootStore.ticketStore
}

/**
 * Taken when the tests load: a second ago has surely passed, and a day ahead won't pass while they
 * run.
 */
const [past, future] = [Date.now() - Time.SECOND, Date.now() + Time.DAY]

// Most rows set several dates at once, so they check which one wins. The first has three, and the
// transfer by email outranks the rest.
test.each([
  [{ emailTransferredAt: 1, refundedAt: 1, transferredAt: 1 }, "emailTransferred"],
  [{ refundedAt: 1, transferredAt: 1, activityEndDate: past }, "refunded"],
  [{ transferredAt: 1, activityEndDate: past }, "transferred"],
  [{ consumedAt: 1, activityEndDate: past }, "expired"],
  [{ consumedAt: 1, activityEndDate: future }, "consumed"],
  [{ activityEndDate: future }, "consumable"],
])("a ticket with %p is %s", (fields, status) => {
  const store = setup()
  store.addTickets([ticketMapper(ticketDto("t1", fields))])
  expect(store.tickets[0]?.status).toBe(status)
})

test("a reply updates tickets in place, and what can't be read costs only itself", async () => {
  // An answer of a type that the app doesn't know must not cost the ticket that carries it.
  const unknownAnswer = { type: "HOLOGRAM", id: "q", index: 0 } as never
  // The second reply lacks t1, has a record without a key, adds t3 with unreadable details and
  // changes t2.
  const store = setup(
    { data: [ticketDto("t1"), ticketDto("t2")] },
    {
      data: [
        ticketDto(undefined as never),
        ticketDto("t3", {
          activityKey: "fika",
          activityCoverImage: null as never,
          requestedInfoAnswers: [unknownAnswer],
          memberships: [{ name: null, logoUrl: null } as never],
          description: 7 as never,
        }),
        ticketDto("t2", { name: "Student", activityCoverImage: {} as never }),
      ],
    },
  )
  await store.getTicketsCurrent()
  const second = store.tickets[1]!
  // A flag of the screen, which the second load must leave alone.
  second.setIsViewable(true)
  await store.getTicketsCurrent()

  // t1 stays although the second reply lacks it, t3 goes to the end, and the record without a key
  // is dropped.
  expect(store.tickets.map(({ key }) => key)).toEqual(["t1", "t2", "t3"])
  // The same instance, not an equal one: screens that hold the ticket see the new name.
  expect(store.tickets[1]).toBe(second)
  expect(second).toMatchObject({ name: "Student", isViewabel: true })
  // The second reply's empty cover image can't be read, so the first one stays.
  expect(second.activityCoverImage.imageData).toEqual(imageDto)
  expect(store.currentTicketsByActivity.map(({ key, data }) => [key, data.length])).toEqual([
    ["concert", 2],
    ["fika", 1],
  ])
})

test("a ticket without its details still opens the door, and keeps those that it had", async () => {
  const { ticketKey, activityKey, ...details } = ticketDto("bare")
  // Turns all but the two keys into null. "bare" thus has unreadable details, while "barest" has
  // none at all.
  const unreadable = Object.fromEntries(Object.keys(details).map((name) => [name, null]))
  const bare = { ticketKey, activityKey, ...unreadable } as never
  const store = setup({ data: [bare, { ticketKey: "barest", activityKey }, ticketDto("full")] })
  await store.getTicketsCurrent()
  expect(store.tickets.map(({ key, status }) => [key, status])).toEqual([
    ["bare", "consumable"],
    ["barest", "consumable"],
    ["full", "consumable"],
  ])

  // Merging a record of keys alone into "full" must not blank its name, price or title.
  store.addTickets([ticketMapper({ ticketKey: "full", activityKey } as never)])
  expect(store.tickets[2]).toMatchObject({ name: "Standard", price: 10_000, activityTitle: "Concert" })
})

test("an answer or a membership that can't be read hides no other", () => {
  const answer = {
    type: "FREE_TEXT",
    id: "a",
    index: 0,
    isRequired: false,
    question: "?",
    answer: "!",
  } as const
  const membership = { name: "Union", logoUrl: "", memberName: null, validFrom: null, expiredAt: null }
  const store = setup()
  // One of two answers and one of two memberships lack a required text. The bad answer comes first
  // and the bad membership last, so the position doesn't matter.
  store.addTickets([
    ticketMapper(
      ticketDto("t1", {
        requestedInfoAnswers: [{ ...answer, id: "b", question: null as never }, answer],
        memberships: [membership, { ...membership, name: null as never }],
      }),
    ),
  ])
  const { requestedInfoAnswers, memberships } = store.tickets[0]!
  expect(requestedInfoAnswers!.map(({ id }) => id)).toEqual(["a"])
  expect(memberships!.map(({ name }) => name)).toEqual(["Union"])
})

test("a failed load leaves the tickets, and the transfer, as they are", async () => {
  const store = setup({ data: [ticketDto("t1")] })
  await store.getTicketsCurrent()
  // A reference to the held ticket, so it would be lost if a failed load emptied the list.
  store.setTicketInTransfer(store.tickets[0])

  // The one reply is used up, so both loads fail.
  await Promise.all([store.getTicketsByActivity("concert"), store.getTicketsCurrent()])
  expect(store).toMatchObject({ getTicketsByActivityStatus: "error", getTicketsCurrentStatus: "error" })
  expect(store.ticketsByActivityKey("concert")).toHaveLength(1)
  expect(store.ticketInTransfer?.key).toBe("t1")
})

test("an older reply doesn't make a used ticket valid again, whichever load it answers", async () => {
  // Named after the order of asking: the reply to the older request is sent last.
  const [older, newer] = [heldReply(), heldReply()]
  const { environment } = fakeEnvironment({
    "get /v4/tickets": older.responder,
    "get /v4/tickets/by-activity": newer.responder,
  })
  const { ticketStore } = RootStoreModel.create(initialState, environment)
  const loads = [ticketStore.getTicketsCurrent(), ticketStore.getTicketsByActivity("concert")]
  newer.send({ data: [ticketDto("t1", { consumedAt: 1 })] })
  await loads[1]
  // Says nothing of the use of t1 and comes too late to count for it. It still adds t2, of which
  // nothing newer is known.
  older.send({ data: [ticketDto("t1"), ticketDto("t2")] })
  await loads[0]
  expect(ticketStore.tickets.map(({ status }) => status)).toEqual(["consumed", "consumable"])
})

test("a reply asked for before a transfer doesn't bring the ticket back", async () => {
  const reply = heldReply()
  const { environment, responders } = fakeEnvironment({
    "get /v4/tickets": () => ({ data: [ticketDto("t1")] }),
    "post /v3/tickets/t1/transfer": () => ({}),
  })
  const { ticketStore } = RootStoreModel.create(initialState, environment)
  await ticketStore.getTicketsCurrent()

  // From here on a load waits until the test sends its reply.
  responders["get /v4/tickets"] = reply.responder
  // Leaves before the transfer but is answered after it.
  const refresh = ticketStore.getTicketsCurrent()
  await ticketStore.tickets[0]!.transferTicket({ email: "otto@kivo.test" })
  reply.send({ data: [ticketDto("t1")] })
  await refresh
  expect(ticketStore.tickets[0]!.status).toBe("transferred")

  // A load that starts after the transfer is taken again, so the guard doesn't freeze the ticket.
  responders["get /v4/tickets"] = () => ({ data: [ticketDto("t1", { refundedAt: 1 })] })
  await ticketStore.getTicketsCurrent()
  expect(ticketStore.tickets[0]!.status).toBe("refunded")
})
