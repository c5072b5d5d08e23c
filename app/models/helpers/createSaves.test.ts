/*
 * Drives `createSaves` through a small model whose server is a queue that the test empties by
 * hand. `save` shows a change and may send a request, `answer` settles the oldest request still
 * open, and `load` brings in a record as if it had been fetched. The tests compare what was sent,
 * what each save resolves to and what the profile shows.
 */
import { destroy, getSnapshot, types } from "mobx-state-tree"

import { createSaves } from "./createSaves"
import { pressClock } from "./pressClock"

type Fields = { name: string; bio: string }

const ProfileModel = types
  .model({ name: "server", bio: "server" })
  .actions((self) => ({
    show(fields: Partial<Fields>) {
      Object.assign(self, fields)
    },
  }))
  .extend((self) => {
    // Needs a block after the one that defines `show`, as `self.show` doesn't exist before that.
    const { keep, save } = createSaves<Fields>(self, () => getSnapshot(self), self.show)
    return { actions: { load: (record: Fields) => self.show(keep(record)) }, views: { save } }
  })

/** A profile whose server answers when the test says so. */
const openProfile = () => {
  const profile = ProfileModel.create()
  const sent: Partial<Fields>[] = []
  const answers: ((isTaken: boolean) => void)[] = []
  const save = (fields: Partial<Fields>) =>
    profile.save(
      fields,
      (current) =>
        new Promise((resolve) => {
          sent.push(current)
          // Resolving with undefined is how `send` tells of a refusal; a taken change echoes the
          // fields that were sent.
          answers.push((isTaken) => resolve(isTaken ? current : undefined))
        }),
    )
  const answer = async (isTaken: boolean) => {
    answers.shift()?.(isTaken)
    // Lets the pending promise callbacks run first, so that a save that waited for this answer has
    // sent its request by the time the test goes on.
    await new Promise(setImmediate)
  }
  return { profile, sent, save, answer }
}

test("changes go out one after another, without what a later one has replaced", async () => {
  const { profile, sent, save, answer } = openProfile()
  // Four saves make three requests. "a" leaves at once; "b" is replaced by "c" before its turn, so
  // it sends nothing and still resolves to true; the third leaves without its bio, which "d" has
  // replaced.
  const saves = [{ name: "a" }, { name: "b" }, { name: "c", bio: "c" }, { bio: "d" }].map(save)
  expect(profile).toMatchObject({ name: "c", bio: "d" })
  expect(sent).toEqual([{ name: "a" }])

  await answer(true)
  expect(sent).toEqual([{ name: "a" }, { name: "c" }])
  await answer(true)
  await answer(true)
  expect(await Promise.all(saves)).toEqual([true, true, true, true])
  expect(sent.at(-1)).toEqual({ bio: "d" })
  expect(profile).toMatchObject({ name: "c", bio: "d" })
})

test("changes of different fields don't wait for each other", async () => {
  const { profile, sent, save, answer } = openProfile()
  const saves = [save({ name: "a" }), save({ bio: "b" })]
  expect(sent).toEqual([{ name: "a" }, { bio: "b" }])
  await answer(false)
  await answer(true)
  expect(await Promise.all(saves)).toEqual([false, true])
  expect(profile).toMatchObject({ name: "server", bio: "b" })
})

test.each([
  ["the first", [false, true], { name: "b", bio: "server" }],
  ["the last", [true, false], { name: "a", bio: "a" }],
  ["both", [false, false], { name: "server", bio: "server" }],
])("where the server refuses %s of two changes, the record shows what it has", async (_, areTaken, shown) => {
  const { profile, save, answer } = openProfile()
  // The first request leaves with both fields, before the second save exists. If it is refused,
  // the bio goes back to "server" while the name keeps showing "b", which is still waiting.
  const saves = [save({ name: "a", bio: "a" }), save({ name: "b" })]
  for (const isTaken of areTaken) await answer(isTaken)
  expect(await Promise.all(saves)).toEqual(areTaken)
  expect(profile).toMatchObject(shown)
})

test("a record from before a change doesn't undo it, and brings all else", async () => {
  const { profile, save, answer } = openProfile()
  // Taken before the press, so that the record loaded through it further down counts as older than
  // the answer to "a": its name is ignored and its bio is taken.
  const takeEarly = pressClock.startRequest()
  void save({ name: "a" })
  profile.load({ name: "other device", bio: "other device" })
  expect(profile).toMatchObject({ name: "a", bio: "other device" })
  await answer(true)
  takeEarly(() => profile.load({ name: "server", bio: "server" }))
  expect(profile).toMatchObject({ name: "a", bio: "server" })

  void save({ name: "b" })
  // Arrives while "b" is open, so the name doesn't show yet. It is noted as what the server has,
  // and the refusal falls back to it instead of to "a".
  profile.load({ name: "other device", bio: "server" })
  await answer(false)
  expect(profile.name).toBe("other device")
  profile.load({ name: "newer", bio: "newer" })
  expect(profile).toMatchObject({ name: "newer", bio: "newer" })
})

test("what still waits when the user has gone never leaves", async () => {
  const { profile, sent, save, answer } = openProfile()
  const saves = [save({ name: "a" }), save({ name: "b" })]
  // The first request has already left, while the second save still waits for its answer and finds
  // the node dead when its turn comes.
  destroy(profile)
  await answer(true)
  expect(await Promise.all(saves)).toEqual([undefined, undefined])
  expect(sent).toEqual([{ name: "a" }])
})
