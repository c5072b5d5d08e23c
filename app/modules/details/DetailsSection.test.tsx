/*
 * Presses the links of a rendered details section and compares what happened, in order. The mocks
 * for opening a URL and for recording write to one shared list, which makes their sequence
 * visible. Rows are recorded before they open, social buttons afterwards.
 */
import { render, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { ContactDetailsModel } from "@/models/value/ContactDetailsModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { DetailsSection } from "./DetailsSection"

/**
 * Jest lifts the mock below above the imports and lets its factory use this outer variable because
 * the name starts with `mock`.
 */
const mockEvents: string[] = []
jest.mock("@/platform/urlOpener/openUrl", () => ({
  openUrl: async (url: string) => {
    // Logged before the throw, so that a failed opening still leaves its trace.
    mockEvents.push(`open ${url}`)
    if (url.includes("broken")) throw new Error("No program opens this")
  },
}))

const contact = ContactDetailsModel.create({
  name: null,
  phone: { number: "+46 8 123 45", recordTargetId: "comp_phn" },
  email: { address: "hej@studs.test", recordTargetId: "comp_eml" },
  website: null,
  socials: [
    { type: "facebook", url: "https://fb.test", recordTargetId: "comp_fb" },
    { type: "tiktok", url: "https://broken.test", recordTargetId: "comp_web" },
  ],
})

beforeEach(() => {
  // Emptied in place, since the mocks hold on to this very array.
  mockEvents.length = 0
  jest.spyOn(logger, "error").mockImplementation(() => {})
  jest.spyOn(logger, "record").mockImplementation(async ({ context, target, entities }, instant) => {
    mockEvents.push(`record ${context} ${target} ${entities?.userKey} ${instant}`)
  })
})

// Each row pairs a link's label with its expected events. The phone number loses its spaces in the
// URL. TikTok's URL contains `broken`, so the opening fails and no record follows.
test.each([
  ["+46 8 123 45", ["record comp_dtls_sctn comp_phn c1 true", "open tel:+46812345"]],
  ["hej@studs.test", ["mail", "record comp_dtls_sctn comp_eml c1 true", "open mailto:hej@studs.test"]],
  ["Facebook", ["open https://fb.test", "record comp_dtls_sctn comp_fb c1 true"]],
  ["TikTok", ["open https://broken.test"]],
])("opens and records %s", async (name, events) => {
  render(
    <RecordContextProvider context="comp">
      <DetailsSection
        contactDetails={contact}
        recordData={{ entities: { userKey: "c1" } }}
        onMailtoRedirect={() => mockEvents.push("mail")}
      />
    </RecordContextProvider>,
    { wrapper: ThemeWrapper },
  )
  await userEvent.press(screen.getByRole("link", { name }))
  expect(mockEvents).toEqual(events)
})
