/** @jest-environment node */
import { useTestClient } from "../useTestClient"

const me = { type: "user", key: "user-ada" }
const otto = { type: "user", key: "user-otto" }

const backend = useTestClient()
let ada: Record<string, string>

beforeAll(async () => {
  // Signed in once for all the tests, while the state is reset before each of them, so these
  // headers have to survive a reset.
  ada = await backend.signIn("ada@kivo.test")
})
beforeEach(() => backend.call("POST", "/control/reset"))

const call = (method: string, path: string, body?: unknown) =>
  backend.call(method, `/student-app/v5/${path}`, body, ada)
const newPost = { actor: me, message: "Hello", target: { type: "activity", key: "quiz-night" } }

test("a post with a picture: signed upload, post, comment, and both in the activity's list", async () => {
  const upload = (
    await call("POST", "posts/file-uploads", { actor: me, mimeType: "image/png", name: "a.png" })
  ).body
  // A function, because it runs twice: before the bytes have come it must fail, afterwards
  // succeed.
  const create = () => call("POST", "posts", { ...newPost, fileUploadKeys: [upload.fileUploadKey] })
  const send = async (headers: Record<string, string>) =>
    (await fetch(upload.url, { method: "PUT", headers, body: Buffer.from("picture") })).status

  expect((await create()).status).toBe(400)
  // The signature is missing here, and the next try carries the sign-in headers too. Both are
  // refused, and neither may spoil the upload for the correct try that follows.
  expect(await send({ "content-type": "image/png" })).toBe(403)
  expect(await send({ ...upload.headers, ...ada })).toBe(400)
  expect(await send(upload.headers)).toBe(200)

  const { postKey, files } = (await create()).body
  expect(await (await fetch(files[0].image.original.url)).text()).toBe("picture")
  await call("POST", `posts/${postKey}/comments`, { actor: me, message: "Me again" })
  // Ada counts as subscribed though the test never calls the subscribe route.
  expect((await call("GET", "activities/quiz-night/posts?limit=15")).body).toMatchObject([
    { postKey, isSubscribed: true, postCommentCount: 1, firstPostComment: { message: "Me again" } },
  ])
})

// Each row is name, method, path, body and expected status; the name fills %s. In the rows on
// another's post and comment the actor is Ada herself, so it is ownership that is refused, not the
// actor.
test.each([
  ["a post as somebody else", "POST", "posts", { ...newPost, actor: otto, fileUploadKeys: null }, 403],
  ["a post on a department", "POST", "posts", { ...newPost, target: { type: "department", key: "x" } }, 400],
  ["another's post", "PATCH", "posts/name-the-car", { actor: me, message: "Mine" }, 403],
  [
    "another's comment",
    "PATCH",
    "posts/name-the-car/comments/name-the-car-comment-1",
    { actor: me, message: "Mine" },
    403,
  ],
  ["a comment of blanks", "POST", "posts/name-the-car/comments", { actor: me, message: "  " }, 400],
  [
    "a reaction as a department",
    "PUT",
    "reactions/create",
    {
      actor: { type: "department", key: "formula-fyris" },
      target: { type: "post", key: "name-the-car" },
      type: "fire",
    },
    403,
  ],
])("refuses %s", async (_what, method, path, body, status) => {
  expect((await call(method, path, body)).status).toBe(status)
})

test("long threads come in pages, the oldest first, with what others add meanwhile", async () => {
  const read = async (query: string) =>
    (await call("GET", `posts/name-the-car/comments?sortOrder=asc&${query}`)).body as {
      postCommentKey: string
    }[]
  const first = await read("limit=40")
  // The last key of the first page is the cursor, and the next page starts after it.
  const cursor = `lastPostCommentKey=${first.at(-1)!.postCommentKey}`
  expect([first.length, (await read(`limit=20&${cursor}`)).length]).toEqual([40, 20])

  // Otto's comment comes in through the control route after the first page was read, and must turn
  // up behind the same cursor.
  await backend.call("POST", "/control/comments", { actor: otto, postKey: "name-the-car", message: "Otto" })
  // In toMatchObject an empty object accepts any user record but not null.
  expect((await read(`limit=40&${cursor}`)).at(-1)).toMatchObject({ message: "Otto", actor: { user: {} } })
})

test("everybody has one reaction, which another one replaces", async () => {
  const target = { type: "post", key: "data-lockers" }
  const reactionsOf = async () => (await call("GET", "posts/data-lockers")).body.reactions
  const before = await reactionsOf()
  await call("PUT", "reactions/create", { actor: me, target, type: "fire" })
  await call("PUT", "reactions/create", { actor: me, target, type: "red_heart" })
  // Fire was replaced, so its count is back where it was and just the red heart is one higher.
  expect(await reactionsOf()).toEqual({
    ...before,
    self: "red_heart",
    redHeartCount: before.redHeartCount + 1,
  })

  const query = "reactions/actors?targetType=post&targetKey=data-lockers&reactionType=all&limit=5"
  const page = (await call("GET", query)).body
  // toMatchObject compares array lengths, so exactly two actors remain after the first page, with
  // Ada last.
  expect((await call("GET", `${query}&cursor=${page.at(-1).actorKey}`)).body).toMatchObject([
    { actorKey: expect.stringContaining("person-"), type: "user", user: {} },
    { actorKey: "user-ada", reaction: { type: "red_heart" } },
  ])

  await call("PUT", "reactions/delete", { actor: me, target })
  // Compared with the whole earlier record, self included, so deleting must leave no trace.
  expect(await reactionsOf()).toEqual(before)
})

test("who has deleted their account stays without a name", async () => {
  // user has to be present and null; a missing field would fail.
  expect((await call("GET", "posts/club-night-scarf")).body.actor).toEqual({ type: "user", user: null })
})
