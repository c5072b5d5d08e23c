/*
 * Tests a post's reactions and the lists of who reacted, through a real root store with faked
 * server replies. The first tests press reactions and compare what shows at once with what remains
 * after the answer, also when replies are slow or an older record arrives late. The others page
 * through lists of people, ten at a time, and check cursors, pages already known from another
 * list, unreadable entries and lists that are closed and read again.
 */
import { postDto } from "@/services/api/post/postDto.fixture"
import { postMapper } from "@/services/api/post/postMapper"
import { NO_REACTIONS } from "@/services/api/reaction/reactionsMapper"
import { logger } from "@/utils/logger/LoggerIndex"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

const CREATE = "put v5/reactions/create"
const DELETE = "put v5/reactions/delete"
const ACTORS = "get v5/reactions/actors"
const ACTOR = { type: "user", key: "ada" } as const

/**
 * Each call builds a new store with one post, on which the user's own fire is one of two, next to
 * one red heart. The spread hands out the post's reactions node itself, so tests see later changes
 * on it.
 */
const open = (responders: Parameters<typeof fakeEnvironment>[0] = {}) => {
  const fake = fakeEnvironment(responders)
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  const reactions = { ...NO_REACTIONS, self: "fire" as const, fireCount: 2, redHeartCount: 1 }
  const dto = postDto({ reactions })
  rootStore.postStore.addPosts([postMapper(dto)])
  const post = rootStore.postStore.postByKey("post")
  if (!post) throw new Error("The store refused the post")
  return { ...fake, dto, postStore: rootStore.postStore, store: rootStore.reactionStore, ...post }
}

const seen = ({ selectedReaction, fireCount, redHeartCount }: ReturnType<typeof open>["reactions"]) => [
  selectedReaction,
  fireCount,
  redHeartCount,
]

// Each row has the request, its reply and what shows in the end. Moving from fire to red heart
// turns 2 and 1 into 1 and 2; a removal only lowers fire to 1; a refusal restores the start.
test.each([
  ["changed", CREATE, { status: 200 }, ["red_heart", 1, 2]],
  ["refused a change", CREATE, { status: 400 }, ["fire", 2, 1]],
  ["removed", DELETE, { status: 200 }, [null, 1, 1]],
  ["refused a removal", DELETE, { status: 400 }, ["fire", 2, 1]],
])("a reaction that the server has %s", async (_, request, reply, after) => {
  // The spy may still be in place from the row before, and the check below reads its first call.
  const record = jest.spyOn(logger, "record").mockClear()
  const { reactions } = open({ [request]: () => reply })
  const isChange = request === CREATE
  const press = isChange ? reactions.create("red_heart", ACTOR) : reactions.delete(ACTOR)
  // Checked before the await, since a press has to show without the server's answer.
  expect(seen(reactions)).toEqual(isChange ? ["red_heart", 1, 2] : [null, 1, 1])
  await press
  expect(seen(reactions)).toEqual(after)
  expect(record.mock.calls[0]?.[0]).toMatchObject({
    target: "thrd",
    entities: { postKey: "post" },
    element: isChange ? "btn_rctn_ht" : "btn_rctn_fr",
    action: isChange ? "tgln" : "tglf",
  })
})

test("of several presses during a slow reply only the last is sent, and no older record undoes it", async () => {
  const sent: unknown[] = []
  const first = heldReply()
  const early = heldReply()
  const { reactions, responders, dto, postStore } = open({
    [CREATE]: (body) => {
      sent.push((body as { type: string }).type)
      // Only the first change is held, so the two later presses happen while it is still open.
      return sent.length === 1 ? first.responder() : {}
    },
    "get v5/posts/post": early.responder,
  })
  // This read starts before the presses and is answered after them, so its record still has the
  // fire and must not win.
  const read = postStore.getPost("post")
  const presses = [
    reactions.create("red_heart", ACTOR),
    reactions.delete(ACTOR),
    reactions.create("thumbs_up", ACTOR),
  ]
  first.send({})
  await Promise.all(presses)
  early.send({ data: dto })
  await read
  expect(sent).toEqual(["red_heart", "thumbs_up"])
  expect(reactions).toMatchObject({ selectedReaction: "thumbs_up", thumbsUpCount: 1, fireCount: 1 })

  // A read that starts after the presses have settled is believed, even though it brings the fire
  // back.
  responders["get v5/posts/post"] = () => ({ data: dto })
  await postStore.getPost("post")
  expect(seen(reactions)).toEqual(["fire", 2, 1])
})

/** The same people react to each post, every fourth with a fire. */
const openLists = (peopleCount: number, damagedCount = 0) => {
  const people = Array.from({ length: peopleCount }, (_, index) => ({
    actorKey: `p${index}`,
    type: "user",
    user: null,
    reaction: index < damagedCount ? null : { type: index % 4 === 0 ? "fire" : "thumbs_up" },
  }))
  const { store } = open({
    [ACTORS]: (query) => {
      const { cursor, reactionType } = query as { cursor?: string; reactionType: string }
      const list = people.filter(({ reaction }) => reactionType === "all" || reaction?.type === reactionType)
      // Without a cursor findIndex gives -1, so the page starts at 0. With cursor p9 in the full
      // list it starts at 10.
      const start = list.findIndex(({ actorKey }) => actorKey === cursor) + 1
      return { data: list.slice(start, start + 10) }
    },
  })
  return (targetKey: string, reactionType: "all" | "fire") => ({
    load: () => store.getReactions({ targetKey, targetType: "post", reactionType }),
    size: () => store.reactionListByFilter(store.reactionList, reactionType, targetKey).length,
  })
}

test("who reacted: each list is read from its own end, and nobody leaves another post's list", async () => {
  const list = openLists(13)
  const fires = list("one", "fire")
  const all = list("one", "all")
  const other = list("two", "all")
  await fires.load()
  await all.load()
  await all.load()
  await other.load()
  await all.load()
  // Of 13 people, indexes 0, 4, 8 and 12 chose fire, which makes 4. The full list reads 10 and
  // then 3, and the other post keeps its own 10.
  expect([fires.size(), all.size(), other.size()]).toEqual([4, 13, 10])
})

test("a list goes on when the people of its next page came with another list", async () => {
  const list = openLists(80)
  const fires = list("one", "fire")
  const all = list("one", "all")
  for (let page = 0; page < 4; page++) await all.load()
  // Four pages bring p0 to p39, ten of them with a fire. The fire list's own first page is
  // therefore known already, and a single load goes on to the next ten.
  expect(fires.size()).toBe(10)
  await fires.load()
  expect(fires.size()).toBe(20)
})

test("a list goes on behind people whose reactions can't be read", async () => {
  const all = openLists(15, 10)("one", "all")
  await all.load()
  // The first ten can't be read, so that page adds nobody, and the same load goes on to the last
  // five.
  expect(all.size()).toBe(5)
})

test("whoever takes back a reaction is gone once the list opens again", async () => {
  const people = Array.from({ length: 25 }, (_, index) => `p${index}`)
  const late = heldReply()
  const { store, responders } = open()
  const read = (query: unknown) => {
    const start = people.indexOf((query as { cursor?: string }).cursor ?? "") + 1
    const page = people.slice(start, start + 10)
    return {
      data: page.map((actorKey) => ({ actorKey, type: "user", user: null, reaction: { type: "fire" } })),
    }
  }
  responders[ACTORS] = read
  const load = () => store.getReactions({ targetKey: "post", targetType: "post", reactionType: "all" })
  const shown = () => store.reactionList.map(({ key }) => key.replace("post/", ""))
  await load()
  await load()

  responders[ACTORS] = late.responder
  // The request is under way when the lists close. Its late page must be dropped, which leaves the
  // first ten of the twenty people read.
  const lateLoad = load()
  store.closeLists("post")
  late.send(read({ cursor: "p19" }))
  await lateLoad
  expect(shown()).toEqual(people.slice(0, 10))

  // With p3 gone, the new first page replaces the ten that were still showing. Pages of 10, 10 and
  // 4 then make up the remaining 24.
  people.splice(3, 1)
  responders[ACTORS] = read
  await load()
  expect(shown()).toEqual(people.slice(0, 10))
  await load()
  await load()
  expect(shown()).toEqual(people)

  store.closeLists("post")
  people.splice(0)
  // An empty page has no last key, yet it still has to clear what was left showing.
  await load()
  expect(shown()).toEqual([])
})
