import { act } from "@testing-library/react-native"
import type { Company } from "@/models/company/CompanyModel"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { CompanyDetailScreenProvider } from "@/modules/company/ScreenCompanyContext"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { CompanyQrConnectDialog } from "./CompanyQrConnectDialog"

/**
 * Jest lifts the mocks above the imports, and lets their factories use an outside variable only if
 * its name starts with mock.
 */
const mockEvents: string[] = []
jest.mock("@/components/company/connect/ConnectDialog", () => ({
  ConnectDialog: ({ company, companyQrKey }: { company: Company; companyQrKey: string }) => {
    // Notes whether the student followed at the moment the dialog was drawn, which shows that
    // following comes after it.
    mockEvents.push(`ask ${companyQrKey} of a ${company.following ? "follower" : "stranger"}`)
    return null
  },
}))
jest.mock("@/components/company/connect/ConnectionToaster", () => ({
  ConnectionToaster: () => {
    mockEvents.push("tell that they are connected")
    return null
  },
}))

type Student = {
  isConnected?: boolean
  isConnecting?: boolean
  isFollowing?: boolean
  autoConfirms?: boolean
  answered?: string
}

/**
 * A student who is connecting counts as connected too unless a test says otherwise, so that case
 * proves that the pending status outweighs isConnected. The default reads isConnecting, which
 * therefore has to be unpacked first.
 */
const scan = ({ isConnecting, isConnected = isConnecting, isFollowing = false, ...student }: Student) => {
  // Emptied in place, since the mocks hold on to this very array.
  mockEvents.length = 0
  const company = {
    name: "Bank",
    isConnected,
    connectStatus: isConnecting ? "pending" : "idle",
    following: isFollowing,
    record: jest.fn(),
    connect: (_: unknown, code: string) => mockEvents.push(`connect by ${code}`),
    toggleFollowing() {
      company.following = !company.following
      mockEvents.push("follow")
    },
  }
  const store = { accountService: { account: { enableAutoConfirmConnectCompany: student.autoConfirms } } }
  // The scanned code is "fair" throughout, so a student who has answered "fair" never gets a
  // timer.
  const answeredQrKeys = { current: new Set([student.answered ?? ""]) }
  return showTestScreen(() => (
    <RootStoreProvider value={store as unknown as RootStore}>
      <CompanyDetailScreenProvider value={company as unknown as Company}>
        <CompanyQrConnectDialog companyQrKey="fair" answeredQrKeys={answeredQrKeys} />
      </CompanyDetailScreenProvider>
    </RootStoreProvider>
  ))
}
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ["asks, and remembers who is new", {}, ["ask fair of a stranger", "follow"]],
  ["asks a follower", { isFollowing: true }, ["ask fair of a follower"]],
  ["asks nothing when the student doesn't want that", { autoConfirms: true }, ["connect by fair", "follow"]],
  [
    "doesn't connect twice",
    { autoConfirms: true, isConnected: true, isFollowing: true },
    ["tell that they are connected"],
  ],
  [
    "goes out after a connection that the server hasn't answered yet",
    { isConnecting: true, isFollowing: true },
    ["connect by fair"],
  ],
  [
    "leaves alone who has had the answer, and disconnected since",
    { answered: "fair", autoConfirms: true },
    [],
  ],
])("a scanned code %s", async (_, student, events) => {
  scan(student)
  // One millisecond short of the delay nothing may have happened; the next one brings the decision
  // and all its events.
  await wait(499)
  expect(mockEvents).toEqual([])
  await wait(1)
  expect(mockEvents).toEqual(events)
})

test("who leaves at once shares nothing, and is asked on their return", async () => {
  const screen = scan({ autoConfirms: true })
  await wait(499)
  screen.cover()
  await wait(5000)
  expect(mockEvents).toEqual([])

  // Leaving cleared the timer, so the full 500 ms start again, not the one that was left.
  screen.uncover()
  await wait(500)
  expect(mockEvents).toEqual(["connect by fair", "follow"])
  screen.cover()
  screen.uncover()
  await wait(5000)
  // The code has been answered by now, so coming back once more sets no timer and adds no event.
  expect(mockEvents).toHaveLength(2)
})
