/*
 * Checks that changes are merged, that writes don't overlap and that a failed one doesn't stop the
 * next.
 */
import { createSaver } from "./createSaver"
import { delay } from "./delay"

test("writes one state at a time, the newest last", async () => {
  let state = 0
  let writesUnderWay = 0
  const written: number[] = []
  const changed = createSaver(async () => {
    const snapshot = state
    expect(++writesUnderWay).toBe(1)
    await delay(snapshot === 2 ? 20 : 1)
    writesUnderWay--
    if (snapshot === 2) throw new Error("The disk is full")
    written.push(snapshot)
  })
  const change = () => {
    state++
    return changed()
  }

  // Both changes share one write, of state 2, which fails after 20 ms.
  void change()
  const firstWrites = change()
  // Lands within that write, so states 3 and 4 wait for it and are stored as one, 4.
  await delay(5)
  void change()
  void change()
  await firstWrites

  expect(written).toEqual([4])
  await change()
  expect(written).toEqual([4, 5])
})
