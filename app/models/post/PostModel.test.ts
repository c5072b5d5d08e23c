/*
 * Runs posts and their comments through a whole root store on a fake environment. Replies are
 * functions found by method and path, so a test can swap one midway or hold it back to force an
 * order of answers. The open helper loads the account and one post; from there the tests cover
 * paging, the count of replies, edits that meet late records, the subscription and sharing.
 */
import { waitFor } from "@testing-library/react-native"

import { openShareSheet } from "@/platform/share/openShareSheet"
import { studentDto } from "@/services/api/account/accountDto.fixture"
import { partialPostMapper, type PostDto } from "@/services/api/post/partialPostMapper"
import { postCommentDto, postDto } from "@/services/api/post/postDto.fixture"
import { logger } from "@/utils/logger/LoggerIndex"
import { createLink } from "@/utils/navigation/links/createLink"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"
import type { Post } from "./PostModel"

// Both mocks return undefined until the share test at the end gives them values.
jest.mock("@/platform/share/openShareSheet", () => ({ openShareSheet: jest.fn() }))
jest.mock("@/utils/navigation/links/createLink", () => ({ createLink: jest.fn() }))

const POST = "get v5/posts/post"
const COMMENTS = "get v5/posts/post/comments"
const ACTOR = { type: "user", key: "ada" } as const
/**
 * The server's form of the same user as ACTOR, for replies of the user's own that come in with a
 * loaded thread.
 */
const { actor: adaActor } = postDto({
  actor: { type: "user", user: { userKey: "ada", firstName: "Ada", lastName: "Lind" } },
})

type Responders = Parameters<typeof fakeEnvironment>[0]

/**
 * The fields shape the post that the first load returns. The responders are spread in last, so
 * they can replace a default under the same key, and a test can still change them later through
 * the returned fake.
 */
const open = async (fields: Partial<PostDto> = {}, responders: Responders = {}) => {
  const fake = fakeEnvironment({
    "get /v4/account": () => ({ data: studentDto }),
    [POST]: () => ({ data: postDto(fields) }),
    ...responders,
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  await rootStore.accountService.getAccount()
  await rootStore.postStore.getPost("post")
  const post = rootStore.postStore.postByKey("post")
  // The store leaves out a post that its model can't hold, so a bad fixture stops here and not at
  // some later check.
  if (!post) throw new Error("The store refused the post")
  return { ...fake, rootStore, postStore: rootStore.postStore, post }
}

/** A thread that the server pages as it does: `asked` tells where each page began. */
const serveThread = (length: number) => {
  const keys = Array.from({ length }, (_, index) => `c${index + 1}`)
  const asked: (string | undefined)[] = []
  const responder = (query: unknown) => {
    const { lastPostCommentKey, limit } = query as { lastPostCommentKey?: string; limit: number }
    asked.push(lastPostCommentKey)
    // A page begins behind the key that was asked for: c40 has index 39, so the page starts at
    // index 40 with c41. Without a key it begins at the top, as it does for an unknown one, where
    // -1 + 1 gives 0.
    const start = lastPostCommentKey ? keys.indexOf(lastPostCommentKey) + 1 : 0
    const data = keys.slice(start, start + limit).map((postCommentKey) => {
      // The number in the key doubles as the time, which keeps the order by time equal to the
      // order of the thread.
      const time = Number(postCommentKey.slice(1))
      return postCommentDto({ postCommentKey, createdAt: time, updatedAt: time })
    })
    return { data }
  }
  return { keys, asked, responder }
}

test("a long thread is read to its end, also past an own reply, and then shows what is new", async () => {
  const thread = serveThread(70)
  const { post } = await open(
    {},
    {
      [COMMENTS]: thread.responder,
      "post v5/posts/post/comments": () => {
        // The new reply joins the served thread at once, so a later page brings it a second time.
        thread.keys.push("c71")
        return { data: { postCommentKey: "c71" } }
      },
    },
  )
  await post.getComments(true)
  expect(await post.createComment("Me too", ACTOR)).toBe("done")
  // These two calls read on from c40 and from c60. Together with the own reply, which comes again
  // on the last page, the thread has 71 comments and not 72.
  await post.getComments()
  await post.getComments()
  expect(post.comments.size).toBe(71)

  thread.keys.push("c72")
  await post.getComments()
  await post.getComments(true)
  expect(post.commentByKey("c72")).toBeDefined()
  // The own reply c71 is held long before the gap is filled, yet the next pages begin at c40 and
  // c60, so c41 to c70 aren't skipped. The last request asks for what follows c71, which is c72.
  expect(thread.asked).toEqual([undefined, "c71", "c40", "c60", undefined, "c71"])
})

test("a short thread goes on growing", async () => {
  const thread = serveThread(3)
  const { post } = await open({}, { [COMMENTS]: thread.responder })
  await post.getComments(true)
  thread.keys.push("c4")
  await post.getComments(true)
  expect(post.latestComment?.key).toBe("c4")
  // Both loads begin at the top, since a thread this short fits on one page and the reload brings
  // c4 along.
  expect(thread.asked).toEqual([undefined, undefined])
})

test("a reply that the server took shows, though the read after it fails", async () => {
  // The thread has no responder here, so the read after the reply fails. What shows must come from
  // the text sent, the key in the answer and the user's account.
  const { post } = await open(
    { postCommentCount: 2 },
    { "post v5/posts/post/comments": () => ({ data: { postCommentKey: "own" } }) },
  )
  expect(await post.createComment("Me too", ACTOR)).toBe("done")
  const own = post.commentByKey("own")
  expect([own?.message, own?.canEdit, own?.isEdited, own?.author?.name]).toEqual([
    "Me too",
    true,
    false,
    "Ada Lind",
  ])
  // The loaded count of 2 grows by the one reply. Whether the user now follows the post depends on
  // the account's setting.
  expect([post.commentCount, post.subscribed]).toEqual([3, post.account?.enableAutoSubscribeToPost])
})

test("a reply that another one's reading brings first counts once", async () => {
  const slow = heldReply()
  let sentCount = 0
  // The first reply is answered at once and the second is held. The read that follows the first
  // already brings the second, written by the same user.
  const { post } = await open(
    { postCommentCount: 0 },
    {
      "post v5/posts/post/comments": () =>
        ++sentCount === 1 ? { data: { postCommentKey: "first" } } : slow.responder(),
      [COMMENTS]: () => ({ data: [postCommentDto({ postCommentKey: "second", actor: adaActor })] }),
    },
  )
  const replies = [post.createComment("One", ACTOR), post.createComment("Two", ACTOR)]
  await replies[0]
  await waitFor(() => expect(post.comments.size).toBe(2))
  slow.send({ data: { postCommentKey: "second" } })
  await replies[1]
  // Lets the read after the second reply end, as it could still change the count.
  await waitFor(() => expect(post.getCommentsStatus).toBe("done"))
  // Two replies on a post that had none. Counting "second" once from the read and again from its
  // answer would give 3.
  expect(post.commentCount).toBe(2)
})

test.each<[string, (thread: { post: Post; postStore: RootStore["postStore"] }) => Promise<unknown>]>([
  ["the post", ({ postStore }) => postStore.getPost("post")],
  ["the thread", ({ post }) => post.getComments(true)],
  ["both", ({ post, postStore }) => Promise.all([postStore.getPost("post"), post.getComments(true)])],
])("a reply counts once, also if a load of %s has it before the answer", async (_, load) => {
  const answer = heldReply()
  const own = postCommentDto({ postCommentKey: "own", actor: adaActor, message: "Me too" })
  const { post, postStore, responders } = await open(
    { postCommentCount: 2 },
    { "post v5/posts/post/comments": answer.responder },
  )
  const reply = post.createComment("Me too", ACTOR)
  // From here on the server has the reply and counts it, while its answer is still held back.
  responders[POST] = () => ({ data: postDto({ postCommentCount: 3 }) })
  responders[COMMENTS] = () => ({ data: [own] })
  await load({ post, postStore })
  answer.send({ data: { postCommentKey: "own" } })
  await reply
  // The post had 2 and the server says 3. Adding one more when the answer comes would give 4.
  expect(post.commentCount).toBe(3)
})

test("a comment that can't be read costs only itself", async () => {
  // The two fail in different places: this one names a department that it doesn't carry, while the
  // next has a readable shape but a null where the model needs a string.
  const damaged = { ...postCommentDto(), actor: { type: "department" } }
  const misfit = postCommentDto({ postCommentKey: "misfit", message: null as never })
  const data = [damaged, misfit, postCommentDto({ postCommentKey: "good" })]
  // The damaged comment also comes as the post's first one, where it must not cost the post
  // itself.
  const { post } = await open({ firstPostComment: damaged as never }, { [COMMENTS]: () => ({ data }) })
  await post.getComments(true)
  expect([...post.comments.keys()]).toEqual(["good"])
})

test("a record from before an edit doesn't undo it, whichever answer comes first", async () => {
  const { post, postStore, responders } = await open({ actor: { type: "user", user: null } })
  expect(post.canEdit).toBe(false)

  const early = heldReply()
  responders[POST] = early.responder
  // Asked before the edit and answered after it, so its record still has the old text.
  const read = postStore.getPost("post")
  const edit = heldReply()
  responders["patch v5/posts/post"] = edit.responder
  const change = post.edit("At seven", ACTOR)
  // The new text shows while the server's answer is still held.
  expect(post.message).toBe("At seven")
  edit.send({})
  await change
  early.send({ data: postDto() })
  await read
  expect(post.message).toBe("At seven")

  // This read starts after the edit has ended, so its text is believed again.
  responders[POST] = () => ({ data: postDto({ message: "At eight" }) })
  await postStore.getPost("post")
  expect(post.message).toBe("At eight")

  responders["patch v5/posts/post"] = () => ({ status: 400 })
  await post.edit("At nine", ACTOR)
  // A refused edit falls back to what was shown before it, the server's latest text, and not to
  // the earlier edit.
  expect([post.message, post.editStatus]).toEqual(["At eight", "error"])
  post.resetEditStatus()
  expect(post.editStatus).toBe("idle")
})

// The comment held was updated at 2000, so 1500 is older and 3000 newer. The last row has an even
// lower time, but its createdAt differs too, so the times aren't compared and the server's text
// wins.
test.each([
  ["an older record", { updatedAt: 1500 }, "Mine"],
  ["a newer record", { updatedAt: 3000 }, "Theirs"],
  ["the server's record of one that was written here", { createdAt: 900, updatedAt: 900 }, "Theirs"],
])("%s of an edited comment reads %s", async (_, times, message) => {
  const held = postCommentDto({ message: "Mine", updatedAt: 2000 })
  const reply = { data: [held] }
  const { post } = await open({}, { [COMMENTS]: () => reply })
  await post.getComments(true)
  reply.data = [postCommentDto({ message: "Theirs", ...times })]
  await post.getComments(true)
  expect(post.commentByKey("comment")?.message).toBe(message)
})

test("a newer edit from another device shows, though this phone's clock is ahead of it", async () => {
  const reply = { data: [postCommentDto()] }
  const { post } = await open(
    {},
    { [COMMENTS]: () => reply, "patch v5/posts/post/comments/comment": () => ({}) },
  )
  await post.getComments(true)
  const comment = post.commentByKey("comment")
  // The edit stamps the comment with the phone's present time, far beyond the 3000 that follows.
  // Measured against that stamp, the newer text would look old; it is measured against the last
  // time read from the server.
  await comment?.edit("Mine", ACTOR)
  reply.data = [postCommentDto({ message: "Theirs", updatedAt: 3000 })]
  await post.getComments(true)
  expect(comment?.message).toBe("Theirs")
})

test("a refused edit of a comment also takes back that it was edited", async () => {
  const { post, responders } = await open({ firstPostComment: postCommentDto() })
  const comment = post.commentByKey("comment")
  const path = "patch v5/posts/post/comments/comment"
  // The path has no responder yet, so this edit fails.
  await comment?.edit("Not me", ACTOR)
  // The mark comes from comparing two times, so updatedAt has to go back together with the text.
  expect(comment).toMatchObject({ message: "Count me in", isEdited: false, editStatus: "error" })
  responders[path] = () => ({})
  await comment?.edit("Not me", ACTOR)
  expect(comment).toMatchObject({ message: "Not me", isEdited: true, editStatus: "done" })
})

test("lists don't tell whether the user follows a post, and keep its comments", async () => {
  const { post, postStore } = await open({ isSubscribed: true, firstPostComment: postCommentDto() })
  // A record from a list changes the message, but must not reset the subscription or drop the
  // comment that the post already holds.
  postStore.addPosts([partialPostMapper(postDto({ message: "New" }))])
  expect(post).toMatchObject({ subscribed: true, message: "New" })
  expect(post.earliestComment?.key).toBe("comment")
})

test("the bell ends as the server has it", async () => {
  const { post, requests, responders } = await open()
  const subscribe = heldReply()
  responders["put v5/posts/post/subscribe"] = subscribe.responder
  // The presses mean on, off and on again while the first request is held. The last wish equals
  // what that request asks for, so no second one is needed.
  const presses = [post.toggleSubscription(), post.toggleSubscription(), post.toggleSubscription()]
  expect([post.subscribed, post.subscribeStatus]).toEqual([true, "pending"])
  subscribe.send({})
  await Promise.all(presses)
  expect([post.subscribed, post.subscribeStatus]).toEqual([true, "done"])
  expect(requests.filter((request) => request.startsWith("put"))).toHaveLength(1)

  // Nothing answers the request to unsubscribe, so the bell goes back to true.
  await post.toggleSubscription()
  expect([post.subscribed, post.subscribeStatus]).toEqual([true, "error"])
})

test("a post that the model can't hold, or that is about nothing known", async () => {
  const { postStore, responders } = await open()
  // A null message passes the mapper but not the model, so this post is left out, and the next one
  // is still added.
  postStore.addPosts([partialPostMapper(postDto({ postKey: "bad", message: null as never }))])
  postStore.addPosts([partialPostMapper(postDto({ postKey: "good" }))])
  expect([...postStore.posts.keys()]).toEqual(["post", "good"])

  // With a target of an unknown type, the load ends as an error and doesn't throw.
  responders["get v5/posts/odd"] = () => ({ data: postDto({ target: { type: "moon" } as never }) })
  expect(await postStore.getPost("odd")).toBe("error")
})

test.each([
  [true, 1],
  [false, 0],
])("a share counts only when the user shares: %p", async (isShared, count) => {
  jest.mocked(createLink).mockResolvedValue("https://kivo.test/p")
  jest.mocked(openShareSheet).mockResolvedValue({ isShared, method: "mail" })
  // A spy on a method that is already spied on may still hold the calls of the row before, so they
  // are cleared.
  const log = jest.spyOn(logger.analytics, "logSharePost").mockClear()
  const { post } = await open({ actor: { type: "user", user: null } })
  await post.share()
  expect(openShareSheet).toHaveBeenLastCalledWith("Check out this post in Kivo: https://kivo.test/p")
  expect(createLink).toHaveBeenLastCalledWith({
    page: "activityPost",
    key: "post",
    ownerKey: "quiz",
    socialMeta: { title: undefined, descriptionText: "Who is coming?" },
  })
  // The sheet opens in both rows, but one that is closed without sharing isn't logged.
  expect(log).toHaveBeenCalledTimes(count)
})
