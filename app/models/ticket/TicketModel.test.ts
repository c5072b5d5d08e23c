/** @jest-environment node */
import { setUpBackendStores } from "../helpers/setUpBackendStores"
import type { Ticket } from "./TicketModel"

// Jest lifts this call above the imports, so the factory has to load the fixture itself.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const backend = setUpBackendStores()
const [OTTO, NILS] = ["otto@kivo.test", "nils@kivo.test"]

/**
 * Both ways of giving a ticket away run through the same tests. They differ in the path, the
 * action and the status that they set.
 */
const ways = [
  {
    path: "/student-app/v3/tickets/ticket-ada-club-2/transfer",
    send: (ticket: Ticket, email: string) => ticket.transferTicket({ email }),
    getStatus: (ticket: Ticket) => ticket.transferTicketStatus,
  },
  {
    path: "/student-app/v3/tickets/ticket/ticket-ada-club-2/email-transfer",
    send: (ticket: Ticket, email: string) => {
      const name = { firstName: "Alva", lastName: "Berg" }
      return ticket.transferTicketByEmail({ ...name, email, emailConfirmation: email, foodPreferences: null })
    },
    getStatus: (ticket: Ticket) => ticket.transferTicketByEmailStatus,
  },
]

/**
 * Signs in and loads anew on each call, so two calls give two separate copies of the same ticket,
 * as on two phones.
 */
const openTicket = async () => {
  const { ticketStore } = await backend.signIn("ada@kivo.test")
  await ticketStore.getTicketsByActivity("club-night")
  return ticketStore.tickets.find(({ key }) => key === "ticket-ada-club-2")!
}

/** A ticket that has gone to Otto, though the server answers the transfer with a failure. */
const openUnheardOf = async ({ path, send }: (typeof ways)[number]) => {
  // Opened before the transfer below, so this copy still takes the ticket for the user's own.
  const ticket = await openTicket()
  await send(await openTicket(), OTTO)
  // Drops the successful transfer from the record, so that a later count covers what the returned
  // ticket sends.
  await backend.control.forgetRequests()
  await backend.control.replyWith({ method: "POST", path, status: 500 })
  return ticket
}

test.each(ways)("a transfer whose answer got lost has worked ($path)", async (way) => {
  const ticket = await openUnheardOf(way)
  await way.send(ticket, OTTO)
  // The request was answered with 500, yet the look that follows finds the ticket gone, which
  // turns the try into a success.
  expect([way.getStatus(ticket), ticket.isGivenAway]).toEqual(["done", true])
})

test.each(
  ways.flatMap((way) => [
    { way, path: way.path, next: OTTO, status: "done" },
    { way, path: way.path, next: NILS, status: "error" },
  ]),
)("where a look failed as well, a second try for $next ends with $status ($path)", async (example) => {
  const { way, path, next, status } = example
  const ticket = await openUnheardOf(way)
  // The look that the transfer takes itself, and the refresh after it.
  const tickets = "/student-app/v4/tickets/by-activity"
  // Two failures cover both loads, so after the first try the app can't know that the ticket has
  // gone.
  await backend.control.replyWith({ method: "GET", path: tickets, status: 404, times: 2 })
  await way.send(ticket, OTTO)
  expect([way.getStatus(ticket), ticket.isGivenAway]).toEqual(["error", false])

  await way.send(ticket, next)
  // The second try finds the first one's transfer to Otto. That is what was asked for if Otto is
  // next, but an error if Nils is.
  expect(way.getStatus(ticket)).toBe(status)
  expect(ticket.transferFailure).toBe(`The ticket has already been transferred to ${OTTO}`)
  // The second try has looked and sent nothing: the one request is that of the first try.
  expect(await backend.control.requests(path)).toHaveLength(1)
})

test("a ticket that has been given away on another phone says so", async () => {
  const [ticket, other] = [await openTicket(), await openTicket()]
  await other.transferTicket({ email: OTTO })
  await ticket.transferTicket({ email: NILS })
  expect(ticket.transferTicketStatus).toBe("error")
  // The reload after the error brings the date of the transfer but not who got the ticket, so the
  // text names nobody.
  expect(ticket.transferFailure).toBe("The ticket has already been transferred")
})

test("a transfer reaches the server before a sign-out", async () => {
  const ticket = await openTicket()
  const { authService } = ticket.rootStore
  // Not awaited, so that the sign-out begins while the transfer is still out.
  void ticket.transferTicket({ email: OTTO })
  await authService.signOut()
  const tickets = await backend.control.tickets()
  expect(tickets.find(({ ticketKey }) => ticketKey === ticket.key)).toMatchObject({
    transferredAt: expect.any(Number),
  })
})
