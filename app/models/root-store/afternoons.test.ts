import { Time } from "@/utils/Time"

import { getSeeds, playAll, stopClock } from "../helpers/play/playAll"
import { openServer, type Server } from "./afternoons/openServer"
import { playAfternoon, START } from "./afternoons/playAfternoon"
import { topics } from "./afternoons/topics"

jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)
jest.mock("@/platform/updates/updates", () => ({ updates: { restart: jest.fn() } }))
// Each store would hold all of them, and nobody here looks for a job.
jest.mock("../career-filter/industries", () => ({ INDUSTRIES: [] }))

/** `AFTERNOON=7` plays a single one, `AFTERNOONS=1000` as many as it says, both so many from there on. */
const seeds = getSeeds(process.env.AFTERNOON, process.env.AFTERNOONS, 40)
let server: Server

beforeAll(async () => {
  stopClock(START)
  server = await openServer()
})

test.each(Object.entries(topics))(
  "the server ends with what students have said last: %s",
  (name, topic) => playAll("afternoon", seeds, (seed) => playAfternoon(seed, topic, server), name),
  Time.MINUTE + seeds.length * Time.SECOND,
)
