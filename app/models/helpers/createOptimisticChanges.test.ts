/*
 * Plays presses and server answers in different orders against `createOptimisticChanges` and
 * compares the record that results. Each press opens a change and keeps the function that ends it;
 * an answer calls that function and merges what it returns into the held record.
 */
import { createOptimisticChanges } from "./createOptimisticChanges"

/**
 * The number is the position of the press among the presses, not among the steps: `["refuse", 1]`
 * refuses the second press.
 */
type Step = ["press", string] | ["accept" | "refuse", number]

test.each<[string, Step[], string]>([
  [
    "one that succeeds",
    [
      ["press", "a"],
      ["accept", 0],
    ],
    "a",
  ],
  [
    "one that fails",
    [
      ["press", "a"],
      ["refuse", 0],
    ],
    "server",
  ],
  [
    "answers in order",
    [
      ["press", "a"],
      ["press", "b"],
      ["accept", 0],
      ["accept", 1],
    ],
    "b",
  ],
  [
    "answers out of order",
    [
      ["press", "a"],
      ["press", "b"],
      ["accept", 1],
      ["accept", 0],
    ],
    "b",
  ],
  [
    "a failure of the first alone",
    [
      ["press", "a"],
      ["press", "b"],
      ["refuse", 0],
      ["accept", 1],
    ],
    "b",
  ],
  [
    "a failure of the last alone",
    [
      ["press", "a"],
      ["press", "b"],
      ["accept", 0],
      ["refuse", 1],
    ],
    "a",
  ],
  [
    "a failure of the last, known first",
    [
      ["press", "a"],
      ["press", "b"],
      ["refuse", 1],
      ["accept", 0],
    ],
    "a",
  ],
  [
    "failures of both",
    [
      ["press", "a"],
      ["press", "b"],
      ["refuse", 0],
      ["refuse", 1],
    ],
    "server",
  ],
  [
    "a change after all others have ended",
    [
      ["press", "a"],
      ["accept", 0],
      ["press", "b"],
      ["refuse", 1],
    ],
    "a",
  ],
])("after %s a field shows what the server has", (_, steps, expected) => {
  const changes = createOptimisticChanges<{ name: string; bio: string }>()
  const held = { name: "server", bio: "untouched" }
  const endings: ReturnType<typeof changes.open>[] = []

  for (const [what, value] of steps) {
    if (what === "press") {
      // Has to come before the new name is set, because `open` takes the value to fall back on
      // from its first argument. With "a" and then "b" pressed, the fallback stays "server", as
      // the oldest original wins; refusing "b" first gives "a", which is still open, and accepting
      // "a" then keeps it.
      endings.push(changes.open({ ...held }, { name: value }))
      held.name = value
    } else {
      Object.assign(held, endings[value]?.(what === "accept"))
    }
  }
  expect(held).toEqual({ name: expected, bio: "untouched" })
})

test("a failed change takes back only its own fields", () => {
  const changes = createOptimisticChanges<{ name: string; bio: string }>()
  const endName = changes.open({ name: "old", bio: "old" }, { name: "new" })
  const endBio = changes.open({ name: "new", bio: "old" }, { bio: "new" })
  // The name is left out although its change is still open: an ending returns just the fields of
  // its own change.
  expect(endBio(true)).toEqual({ bio: "new" })
  expect(endName(false)).toEqual({ name: "old" })
})
