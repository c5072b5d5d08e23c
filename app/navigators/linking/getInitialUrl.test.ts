/*
 * Runs getInitialUrl against mocked launch sources and a stubbed root store. The cases cover which
 * source wins, what is held for later, how an unverified address changes the outcome, and what
 * happens after a restart or a failing source. The launch and updates modules stay real, so what
 * one launch records can affect the next within a test.
 */
import type { RootStore } from "@/models/root-store/RootStoreIndex"
import { attributionLinks } from "@/platform/links/attributionLinks"
import { pushTaps } from "@/platform/links/pushTaps"
import { shortLinks } from "@/platform/links/shortLinks"
import { updates } from "@/platform/updates/updates"
import { handleNotification } from "@/utils/navigation/links/handleNotification"
import { logger } from "@/utils/logger/LoggerIndex"
import { getInitialUrl } from "./getInitialUrl"

jest.mock("expo", () => ({ ...jest.requireActual("expo"), reloadAppAsync: jest.fn() }))
// Without firstReferringParams in this mock, getInitialUrl goes straight to latestReferringParams
// and doesn't ask whether this is the first session.
jest.mock("@/platform/links/attributionLinks", () => ({
  attributionLinks: { latestReferringParams: jest.fn() },
}))
jest.mock("@/platform/links/pushTaps", () => ({ pushTaps: { launchMessage: jest.fn() } }))
jest.mock("@/platform/links/shortLinks", () => ({ shortLinks: { launchLink: jest.fn() } }))
// The fixed answer lets a test recognise that the push message was the source that won.
jest.mock("@/utils/navigation/links/handleNotification", () => ({
  handleNotification: jest.fn(() => "the push message's link"),
}))

const ROOT = __ENV__.DYNAMIC_LINKS_ROOT_URL
const CLICKED = `${__ENV__.BRANCH_ROOT_URL}/offer/o`

type Sources = { clicked?: string; link?: string; push?: boolean; isPending?: boolean }

/**
 * Starts the app once with the given sources and returns the opened link and the paths that were
 * held. The stub has no initialLinkPath, so getInitialUrl finishes the launch each time.
 */
const launchBy = async ({ clicked, link, push, isPending = false }: Sources) => {
  jest.mocked(attributionLinks.latestReferringParams).mockResolvedValue({
    isServiceLink: Boolean(clicked),
    canonicalUrl: clicked,
  })
  jest.mocked(shortLinks.launchLink).mockResolvedValue(link ?? null)
  jest.mocked(pushTaps.launchMessage).mockResolvedValue(push ? { data: {} } : null)
  const setInitialLinkPath = jest.fn()
  const url = await getInitialUrl({
    authService: { verificationPending: isPending },
    linkingService: { setInitialLinkPath },
  } as unknown as RootStore)
  return { url, held: setInitialLinkPath.mock.calls.flat() }
}

beforeEach(() => jest.clearAllMocks())

const ACTIVITY = `${ROOT}?page=activityContainer&key=a`

// Each row gives a title, the sources, the expected link and the held paths. A clicked link keeps
// its leading slash when held, as just the root is cut off, while a path built from a long link
// has none.
test.each<[string, Sources, string | undefined, string[]]>([
  ["nothing", {}, undefined, []],
  ["a click before everything else", { clicked: CLICKED, link: ACTIVITY, push: true }, CLICKED, ["/offer/o"]],
  [
    "a link before a push message",
    { link: ACTIVITY, push: true },
    `${ROOT}/activityDetail/a`,
    ["activityDetail/a"],
  ],
  ["a link to the start page", { link: `${ROOT}?page=home` }, undefined, []],
  ["a push message", { push: true }, "the push message's link", []],
  ["nothing, with an unverified address", { isPending: true }, `${ROOT}/verifyAccount`, []],
  [
    "a link, with an unverified address",
    { link: ACTIVITY, isPending: true },
    `${ROOT}/verifyAccount`,
    ["activityDetail/a"],
  ],
  ["a push message, with an unverified address", { push: true, isPending: true }, `${ROOT}/signup`, []],
])("launched by %s", async (_, sources, url, held) => {
  expect(await launchBy(sources)).toEqual({ url, held })
})

// The restart is used up by the launch after it, so the third launch reads its link as usual.
test("a restart doesn't open the link of its launch again, and the next launch does", async () => {
  await launchBy({ link: ACTIVITY })
  await updates.restart()
  expect(await launchBy({ link: ACTIVITY })).toEqual({ url: undefined, held: [] })
  expect((await launchBy({ link: ACTIVITY })).held).toEqual(["activityDetail/a"])
})

test("a push message that loses is not marked as read", async () => {
  await launchBy({ clicked: CLICKED, push: true })
  expect(handleNotification).not.toHaveBeenCalled()
})

// One source never settles and one rejects, yet the push message still gets through. Advancing the
// clock by 5000 ms ends the wait for the hanging one. The single logged error is the rejection: a
// timeout isn't logged.
test("a source that fails or hangs does not hold up the start", async () => {
  jest.useFakeTimers()
  const error = jest.spyOn(logger, "error").mockImplementation()
  jest.mocked(attributionLinks.latestReferringParams).mockReturnValue(new Promise(() => {}))
  jest.mocked(shortLinks.launchLink).mockRejectedValue(new Error("offline"))
  jest.mocked(pushTaps.launchMessage).mockResolvedValue({ data: {} })

  const url = getInitialUrl({ authService: {}, linkingService: {} } as unknown as RootStore)
  await jest.advanceTimersByTimeAsync(5000)

  expect(await url).toBe("the push message's link")
  expect(error).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

test("the session of a scan link stays out of the log", async () => {
  const log = jest.spyOn(logger, "log")
  const { held } = await launchBy({ clicked: `${__ENV__.BRANCH_ROOT_URL}/ticketScanner/a/secret-session` })

  expect(held).toEqual(["/ticketScanner/a/secret-session"])
  // Guards the next check, which would pass by itself if nothing had been logged.
  expect(log).toHaveBeenCalled()
  expect(JSON.stringify(log.mock.calls)).not.toContain("secret-session")
})
