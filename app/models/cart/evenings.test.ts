import { Time } from "@/utils/Time"

import { openShop } from "./evenings/openShop"
import { playEvening, START } from "./evenings/playEvening"

jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)
// Each store would hold all of them, and nobody here looks for a job.
jest.mock("../career-filter/industries", () => ({ INDUSTRIES: [] }))

/** `EVENING` plays a single one, `EVENINGS` as many as it says, both so many from there on. */
const first = Number(process.env.EVENING ?? 1)
const count = Number(process.env.EVENINGS ?? (process.env.EVENING ? 1 : 200))
const seeds = Array.from({ length: count }, (_, index) => first + index)

beforeAll(() => {
  // The backend needs its own turns between the timers.
  const doNotFake = ["nextTick", "setImmediate", "clearImmediate", "queueMicrotask"] as const
  jest.useFakeTimers({ doNotFake: [...doNotFake], now: START })
  Object.assign(console, { log: () => {}, warn: () => {}, error: () => {} })
})

test(
  "on no evening, an order is lost from sight",
  async () => {
    const shop = await openShop()
    const stories: { seed: number; story: string }[] = []
    for (const seed of seeds) {
      const story = await playEvening(seed, shop)
      if (story) stories.push({ seed, story })
    }

    const [shortest] = stories.toSorted((one, other) => one.story.length - other.story.length)
    if (!shortest) return
    throw new Error(
      [
        `${stories.length} of ${seeds.length} evenings went wrong: ${stories.map(({ seed }) => seed).join(", ")}`,
        shortest.story,
        `To play only this one: EVENING=${shortest.seed} npx jest evenings`,
      ].join("\n\n"),
    )
  },
  Time.MINUTE + seeds.length * Time.SECOND,
)
