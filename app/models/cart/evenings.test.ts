import { Time } from "@/utils/Time"

import { getSeeds, playAll, stopClock } from "../helpers/play/playAll"
import { openShop } from "./evenings/openShop"
import { playEvening, START } from "./evenings/playEvening"

jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)
// Each store would hold all of them, and nobody here looks for a job.
jest.mock("../career-filter/industries", () => ({ INDUSTRIES: [] }))

/** `EVENING=7` plays a single one, `EVENINGS=1000` as many as it says, both so many from there on. */
const seeds = getSeeds(process.env.EVENING, process.env.EVENINGS, 200)

beforeAll(() => stopClock(START))

test(
  "on no evening, an order is lost from sight",
  async () => {
    const shop = await openShop()
    await playAll("evening", seeds, (seed) => playEvening(seed, shop))
  },
  Time.MINUTE + seeds.length * Time.SECOND,
)
