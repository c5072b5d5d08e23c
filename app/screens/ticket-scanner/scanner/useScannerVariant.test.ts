/*
 * Checks that an error wins over the status of a ticket still held. The hook runs as a plain
 * function, since its store access is mocked.
 */
import { useScannerVariant } from "./useScannerVariant"

const mockService = {
  consumeTicketStatus: "done",
  morvellsTicket: { undoConsumeStatus: "idle" },
  status: "successfullyConsumed",
}
// Jest lifts this call above the imports and accepts the outside variable because its name starts
// with "mock".
jest.mock("@/models/root-store/RootStoreIndex", () => ({
  useStores: () => ({ ticketScannerService: mockService }),
}))

test("a rejected ticket never shows the colours of the one before", () => {
  expect(useScannerVariant()).toBe("success")
  mockService.consumeTicketStatus = "error"
  expect(useScannerVariant()).toBe("error")
})
