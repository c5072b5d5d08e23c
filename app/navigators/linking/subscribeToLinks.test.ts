import type { RootStore } from "@/models/root-store/RootStoreIndex"
import { openedLinks, tappedMessages } from "@/platform/links/pageLinks"
import { delay } from "@/utils/delay"
import { subscribeToLinks } from "./subscribeToLinks"

jest.mock("@/platform/links/attributionLinks", () =>
  jest.requireActual("@/platform/links/attributionLinks.web"),
)
jest.mock("@/platform/links/pushTaps", () => jest.requireActual("@/platform/links/pushTaps.web"))

const ROOT = __ENV__.DYNAMIC_LINKS_ROOT_URL

test("opens the app's own links and no others, until unsubscribed", async () => {
  const setInitialLinkPath = jest.fn()
  const open = jest.fn()
  const rootStore = { linkingService: { setInitialLinkPath } } as unknown as RootStore
  const unsubscribe = subscribeToLinks(rootStore, open)

  openedLinks.emit(`${__ENV__.BRANCH_ROOT_URL}/offer/o`)
  openedLinks.emit(`${ROOT}?page=company&key=c`)
  openedLinks.emit(`https://evil.example/?page=company&key=c&from=${ROOT}`)
  tappedMessages.emit({ data: "not ours" })
  await delay(0)

  expect(open.mock.calls.flat().sort()).toEqual(
    [`${__ENV__.BRANCH_ROOT_URL}/offer/o`, `${ROOT}/company/c`, `${ROOT}/notifications`].sort(),
  )
  expect(setInitialLinkPath.mock.calls).toEqual([["/offer/o"], ["company/c"]])

  unsubscribe()
  openedLinks.emit(`${__ENV__.BRANCH_ROOT_URL}/offer/o`)
  expect(open).toHaveBeenCalledTimes(3)
})
