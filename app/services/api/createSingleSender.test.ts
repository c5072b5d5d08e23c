/*
 * Checks when createSingleSender sends a text, when it looks for it first, and whose answer it
 * gives. The requests and searches are fakes with prepared answers, and the number of requests
 * shows whether a text went out again. Most of what is tested needs several tries with one sender,
 * since that is where unanswered texts are remembered.
 */
import { createSingleSender } from "./createSingleSender"
import type { HttpClient } from "./HttpClient"

/**
 * The fakes ignore the client, so an empty one will do.
 */
const client = {} as HttpClient
const ok = { kind: "ok" }
/**
 * Of these three answers, this is the one that leaves open whether the server took the text.
 */
const lost = { kind: "cannot-connect" }
const refused = { kind: "forbidden" }

/**
 * From a search, undefined means that the server doesn't have the text.
 */
type Answers = ({ kind: string } | undefined)[]

/**
 * Runs the tries one after another with a single sender. Each try's search keeps its own `finds`,
 * which later tries with the same text go on using up: of [lost, ok], the first is for the try
 * itself and the second for the next one. The count after each kind is of that try's requests
 * alone.
 */
const send = async (tries: { text: string; sends?: Answers; finds?: Answers }[]) => {
  const sendOnce = createSingleSender()
  const outcomes: string[] = []
  for (const { text, sends = [], finds = [] } of tries) {
    const request = jest.fn(async () => sends.shift()!)
    const result = await sendOnce(text, request, async () => finds.shift())(client)
    outcomes.push(`${result.kind} after ${request.mock.calls.length}`)
  }
  return outcomes
}

// "After 0" means that an earlier search found the text, so that nothing was sent. In the last
// case the third try asks the second's search first, which finds nothing, and then the first's,
// whose third answer is ok.
test.each([
  ["an answer", [{ text: "a", sends: [ok] }], ["ok after 1"]],
  ["a refusal", [{ text: "a", sends: [refused], finds: [ok] }], ["forbidden after 1"]],
  [
    "a lost request",
    [
      { text: "a", sends: [lost] },
      { text: "a", sends: [ok] },
    ],
    ["cannot-connect after 1", "ok after 1"],
  ],
  [
    "the same text twice",
    [
      { text: "a", sends: [ok] },
      { text: "a", sends: [ok] },
    ],
    ["ok after 1", "ok after 1"],
  ],
  [
    "another text after a lost answer",
    [
      { text: "a", sends: [lost], finds: [lost] },
      { text: "b", sends: [ok] },
    ],
    ["cannot-connect after 1", "ok after 1"],
  ],
  [
    "a text that arrived unseen, after another one has gone out",
    [
      { text: "a", sends: [lost], finds: [lost, ok] },
      { text: "b", sends: [ok] },
      { text: "a", sends: [ok] },
    ],
    ["cannot-connect after 1", "ok after 1", "ok after 0"],
  ],
  [
    "two lost answers to the same text",
    [
      { text: "a", sends: [lost], finds: [lost, undefined] },
      { text: "a", sends: [lost], finds: [lost, ok] },
      { text: "a" },
    ],
    ["cannot-connect after 1", "cannot-connect after 1", "ok after 0"],
  ],
  [
    "two lost requests, of which the first arrives in the end",
    [
      { text: "a", sends: [lost], finds: [lost, undefined, ok] },
      { text: "a", sends: [lost] },
      { text: "a", sends: [ok] },
    ],
    ["cannot-connect after 1", "cannot-connect after 1", "ok after 0"],
  ],
])("%s", async (_, tries, outcomes) => {
  expect(await send(tries)).toEqual(outcomes)
})

// Each of these kinds leads to a search right after the request, and what that finds replaces the
// failure.
test.each(["cannot-connect", "timeout", "unknown", "server", "bad-data"])(
  "looks for a text after a failure that tells nothing: %s",
  async (kind) => {
    expect(await send([{ text: "a", sends: [{ kind }], finds: [ok] }])).toEqual(["ok after 1"])
  },
)

test("a text whose answer and whose search were lost is looked for before it goes out again", async () => {
  const sendOnce = createSingleSender()
  const find = jest.fn()
  const request = jest.fn().mockResolvedValue(lost)
  find.mockResolvedValueOnce(lost)
  expect(await sendOnce("a", request, find)(client)).toBe(lost)
  // The earlier search fails again. As it can't tell whether the text arrived, its failure is the
  // outcome and nothing is sent.
  find.mockResolvedValueOnce(lost)
  expect(await sendOnce("a", request, find)(client)).toBe(lost)
  find.mockResolvedValueOnce(ok)
  expect(await sendOnce("a", request, find)(client)).toBe(ok)
  expect(request).toHaveBeenCalledTimes(1)
})

test("a text isn't taken for another one that was on its way at the same time", async () => {
  const sendOnce = createSingleSender()
  const findFirst = jest.fn().mockResolvedValueOnce(lost).mockResolvedValue(ok)
  const findSecond = async () => undefined
  await Promise.all([
    sendOnce("a", async () => lost, findFirst)(client),
    sendOnce("b", async () => lost, findSecond)(client),
  ])
  // By now the first text's search would answer ok. If "b" were looked for with it, this request
  // would not go out.
  const request = jest.fn(async () => ok)
  await sendOnce("b", request, findSecond)(client)
  expect(request).toHaveBeenCalledTimes(1)
})

test("a text whose answer was lost is still looked for after another one has been sent", async () => {
  const sendOnce = createSingleSender()
  const find = jest.fn().mockResolvedValueOnce(lost).mockResolvedValue(ok)
  const request = jest.fn(async () => lost)
  await Promise.all([
    sendOnce("a", request, find)(client),
    sendOnce(
      "b",
      async () => lost,
      async () => ok,
    )(client),
  ])
  // Finding "b" made the sender forget that text alone, so "a" still has its search and isn't sent
  // a second time.
  expect(await sendOnce("a", request, find)(client)).toBe(ok)
  expect(request).toHaveBeenCalledTimes(1)
})

test("where the server keeps one at a time, another one isn't taken for that whose answer was lost", async () => {
  const sendOnce = createSingleSender({ keepsLatest: true })
  const find = jest.fn().mockResolvedValueOnce(lost).mockResolvedValue(ok)
  await sendOnce("a", async () => lost, find)(client)
  // A new text makes the sender forget "a". Its search would now answer ok because of "b", so "a"
  // has to go out again below.
  await sendOnce("b", async () => ok, find)(client)
  const request = jest.fn(async () => ok)
  await sendOnce("a", request, find)(client)
  expect(request).toHaveBeenCalledTimes(1)
})
