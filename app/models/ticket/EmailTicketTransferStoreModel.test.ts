/*
 * Plays three replies for one transfer through a root store with a fake environment: a first
 * address, a changed one and a 404. The entry must follow the good replies and survive both the
 * sign-out and the error.
 */
import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

test("a transfer is held as the last good reply tells it, also past a sign-out", async () => {
  const replies = [
    { data: { emailTicketTransferKey: "t1", email: "alva@kivo.test" } },
    { data: { emailTicketTransferKey: "t1", email: "berg@kivo.test" } },
    { status: 404 },
  ]
  // Each request takes the next reply from the list, so the order and number of calls below
  // matter.
  const { environment } = fakeEnvironment({ "get v5/email-ticket-transfers/t1": () => replies.shift()! })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  const { getEmailTicketTransfer, emailTicketTransferByKey } = rootStore.emailTicketTransferStore

  await getEmailTicketTransfer("t1")
  await getEmailTicketTransfer("t1")
  rootStore.signOutReset()
  expect(emailTicketTransferByKey("t1")?.email).toBe("berg@kivo.test")

  await getEmailTicketTransfer("t1")
  expect(rootStore.emailTicketTransferStore.getEmailTicketTransferStatus).toBe("error")
  // The failure shows in the status alone; the address from the second reply is still there.
  expect(emailTicketTransferByKey("t1")?.email).toBe("berg@kivo.test")
})
