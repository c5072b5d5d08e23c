/** @jest-environment node */
import { setUpBackendStores } from "../helpers/setUpBackendStores"

// Jest hoists this call above the imports, so the fixture is in place before the stores load. The
// factory uses `requireActual` because it runs too early to rely on an import of this module.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const UPLOADS = "/student-app/v5/posts/file-uploads"
/**
 * The signed-in user as requests name them. The test of removed pictures expects this very value
 * in the body that is sent.
 */
const ACTOR = { type: "user", key: "user-ada" } as const

const backend = setUpBackendStores()

/**
 * `btoa` turns each character into one byte and throws above code 255, so `text.length` is also
 * the size in bytes. For example, "\x00\xff png" makes 6 bytes.
 */
const picture = (text: string) => ({
  base64: { base64: btoa(text), fileName: "car.png", fileSize: text.length, fileType: "image/png" },
  error: null,
})

/**
 * Reads the activity from the backend before looking it up in the store. The throw narrows its
 * type, so tests can use it without optional chaining.
 */
const openQuiz = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  await rootStore.activityStore.getActivityByKey("quiz-night")
  const activity = rootStore.activityStore.activityByKey("quiz-night")
  if (!activity) throw new Error("The sample data have a quiz")
  return { ...rootStore, activity }
}

test("a post with a picture goes to the signed address, and on top of the activity's posts", async () => {
  const { activity, fileStore, postStore } = await openQuiz()
  await activity.getPosts()
  // The second entry carries an error and no data, yet it still takes the next index and falls
  // back to "image/jpg".
  const uploads = fileStore.addUploads([picture("\x00\xff png"), { base64: null, error: "Too small" }])
  expect(uploads.map(({ index, fileType }) => [index, fileType])).toEqual([
    [0, "image/png"],
    [1, "image/jpg"],
  ])
  // The backend refuses a token, and any other header than it has signed.
  const fileUploadKey = await uploads[0]?.upload()
  expect(fileUploadKey).toEqual(expect.any(String))

  const form = { message: "Who is in?", fileUploadKeys: [fileUploadKey ?? ""] }
  expect(await activity.createPost(form)).toBe("done")
  const [post] = activity.postsByCreatedAt
  expect(post).toMatchObject({ message: "Who is in?", hasImages: true, canEdit: true, subscribed: true })
  // Downloads what was uploaded and compares it byte by byte. 0 and 255 are there because a detour
  // through UTF-8 text would not bring 255 back unchanged.
  const sent = await fetch(post?.images[0]?.url.original ?? "")
  expect([...new Uint8Array(await sent.arrayBuffer())]).toEqual([0, 255, 32, 112, 110, 103])

  // Reads the post back, so that the next check also covers the server's record merged into the
  // same node.
  await postStore.getPost(post?.key ?? "")
  expect(post).toMatchObject({ message: "Who is in?", subscribed: true, hasImages: true })

  await backend.control.replyWith({ method: "POST", path: "/student-app/v5/posts", status: 400 })
  expect(await activity.createPost({ message: "Lost", fileUploadKeys: [] })).toBe("error")
  // `toBe` compares identity: after the refusal the top post is still the same node, with no
  // "Lost" above it.
  expect(activity.postsByCreatedAt[0]).toBe(post)
})

test("a text whose answer gets lost is published once", async () => {
  const { activity } = await openQuiz()
  const lose = (path: string) =>
    backend.control.replyWith({ method: "POST", path: `/student-app/v5/${path}`, lose: true })
  await activity.getPosts()
  await lose("posts")
  // The answer is lost, yet the outcome must be "done", so the app has to find out that the post
  // was taken.
  expect(await activity.createPost({ message: "Who is in?", fileUploadKeys: [] })).toBe("done")
  const [post] = activity.postsByCreatedAt
  expect(post).toMatchObject({ message: "Who is in?", canEdit: true })

  await lose("posts/*/comments")
  expect(await post?.createComment("Me", ACTOR)).toBe("done")
  // A blind second attempt would show up here as two comments.
  expect(post?.commentsByCreatedAt.map(({ message }) => message)).toEqual(["Me"])
  // Saying it again is meant.
  expect(await post?.createComment("Me", ACTOR)).toBe("done")
  // The first comment and the repeated one make 2, so equal text alone must not count as a
  // duplicate.
  expect(post?.commentCount).toBe(2)
})

test.each(["post", "comment"])("of two edits of a %s, the server ends with the last", async (what) => {
  const { activity, postStore } = await openQuiz()
  await activity.createPost({ message: "Bring spoons", fileUploadKeys: [] })
  const [post] = activity.postsByCreatedAt
  await post!.createComment("6 spoons", ACTOR)
  const text = what === "post" ? post! : post!.latestComment!
  const path = `/student-app/v5/posts/*${what === "post" ? "" : "/comments/*"}`
  // Holds the first edit back for 200 ms. Sent side by side, the second would overtake it and "7
  // spoons" would be written last.
  await backend.control.replyWith({ method: "PATCH", path, delayMs: 200 })

  const edits = [text.edit("7 spoons", ACTOR), text.edit("8 spoons", ACTOR)]
  // Checked before anything is awaited: the newer text shows at once.
  expect(text.message).toBe("8 spoons")
  expect(await Promise.all(edits)).toEqual(["done", "done"])
  // Reads both the post and its comments again, so the last check meets the server's text in
  // either case.
  await postStore.getPost(post!.key)
  await post!.getComments(true)
  expect(text.message).toBe("8 spoons")
})

/**
 * Each value is the last part of a request path. The two others than "comments" are also the names
 * of the post's methods, which the test calls through `post[step]`.
 */
type BellStep = "comments" | "subscribe" | "unsubscribe"

test.each<[string, BellStep[], boolean]>([
  ["off while a comment is out", ["comments", "unsubscribe"], false],
  ["off, and a comment after it", ["unsubscribe", "comments"], true],
  ["off, a comment, on and off", ["unsubscribe", "comments", "subscribe", "unsubscribe"], false],
])("the bell of a thread ends as the server has it: %s", async (_, steps, isOn) => {
  const { accountService, activity, postStore } = await openQuiz()
  // The expected values rest on this setting: a comment subscribes its writer, which is why "off,
  // and a comment after it" ends with the bell on.
  expect(accountService.account?.enableAutoSubscribeToPost).toBe(true)
  await activity.createPost({ message: "Who is in?", fileUploadKeys: [] })
  const post = activity.postsByCreatedAt[0]!
  const method = steps[0] === "comments" ? "POST" : "PUT"
  // Delays the path of the first step, so that later steps are taken while it is still under way.
  await backend.control.replyWith({ method, path: `/student-app/v5/posts/*/${steps[0]}`, delayMs: 200 })

  // `map` starts the steps in order without waiting between them; only their ends are awaited.
  await Promise.all(
    steps.map((step) => (step === "comments" ? post.createComment("Me", ACTOR) : post[step]())),
  )
  expect(post.subscribed).toBe(isOn)
  await postStore.getPost(post.key)
  // The same value before and after reading the post shows that app and server agree.
  expect(post.subscribed).toBe(isOn)
})

test("removed pictures leave the server where they have got there", async () => {
  const { fileStore } = await openQuiz()
  const [sent, unsent, refused] = fileStore.addUploads([picture("a"), picture("b"), picture("c")])
  await sent?.upload()
  // The reply hands out a key, but its address leads nowhere. The upload therefore fails after the
  // key is known, and "lost" must not stay on the picture.
  const body = { url: `${__ENV__.SERVER_BASE_URL}/uploads/nowhere`, headers: {}, fileUploadKey: "lost" }
  await backend.control.replyWith({ method: "POST", path: UPLOADS, body })
  expect(await refused?.upload()).toBeNull()
  expect(refused).toMatchObject({ uploadStatus: "error", fileUploadKey: null })

  // Read before the deletion, which takes the picture out of the store.
  const key = sent?.fileUploadKey
  await fileStore.deleteFileUploads([unsent?.key ?? ""])
  await fileStore.deleteFileUploads([sent?.key ?? "", refused?.key ?? ""])
  const requests = await backend.control.requests(`${UPLOADS}/delete`)
  // One request with one key: the unsent picture caused none, and the refused one has no key to
  // name.
  expect(requests.map(({ body }) => body)).toEqual([{ fileUploadKeys: [key], actor: ACTOR }])
  expect([fileStore.fileUploads.size, fileStore.index]).toEqual([0, 0])
})

test("a department's posts go on from the latest one, back in time", async () => {
  const { departmentStore, postStore } = await backend.signIn("ada@kivo.test")
  await departmentStore.getDepartment("formula-fyris")
  const department = departmentStore.departmentByKey("formula-fyris")
  await department?.getLatestPost()
  const latest = department?.latestPost
  expect(latest?.target.associatedPage).toBe("departmentPost")

  await department?.getPosts()
  await department?.getPosts()
  await departmentStore.getDepartment("formula-fyris")
  // Reading the department again must keep the same node, not just an equal post.
  expect(department?.latestPost).toBe(latest)
  expect(department?.postsByCreatedAt).toHaveLength(postStore.posts.size)
  const requests = await backend.control.requests("/student-app/v5/departments/formula-fyris/posts")
  // One call for the latest post and two for pages make three, but only two requests may go out.
  expect(requests).toHaveLength(2)
})

test("posts that were written between two looks at the latest one aren't left out", async () => {
  const { departmentStore } = await backend.signIn("ada@kivo.test")
  await departmentStore.getDepartment("formula-fyris")
  const department = departmentStore.departmentByKey("formula-fyris")
  await department?.getLatestPost()
  const actor = { type: "department", key: "formula-fyris" } as const
  for (const message of ["Second", "Third"])
    await backend.control.writePost({ actor, target: actor, message })
  const path = "/student-app/v5/departments/formula-fyris/posts"
  // The replies serve one GET each, in turn: the first passes after 1 ms, the second fails. A
  // single `getLatestPost` ends in "error" because it needs both.
  await backend.control.replyWith({ method: "GET", path, delayMs: 1 })
  await backend.control.replyWith({ method: "GET", path, status: 400 })
  await department?.getLatestPost()
  expect(department?.getPostsStatus).toBe("error")
  await department?.getLatestPost()
  await department?.getPosts()
  // Checks only that both posts are there, whatever their order and whatever else the list holds.
  expect(department?.postsByCreatedAt.map(({ message }) => message)).toEqual(
    expect.arrayContaining(["Third", "Second"]),
  )
})

test("a list lacks none of more new posts than one page holds, on either side of an own one", async () => {
  const { activity } = await openQuiz()
  const write = async (count: number) => {
    const target = { type: "activity", key: activity.key } as const
    for (let index = 0; index < count; index++)
      await backend.control.writePost({ actor: { type: "user", key: "user-otto" }, target, message: "New" })
  }
  await write(3)
  await activity.getPosts()
  // These 20 lie below the user's own post and the next 10 above it, so paging must not take that
  // post for the point where reading had stopped.
  await write(20)
  await activity.createPost({ message: "Mine", fileUploadKeys: [] })
  await write(10)

  await activity.getPosts(true)
  for (let page = 0; page < 3; page++) await activity.getPosts()
  // 3 + 20 + 1 own + 10 = 34.
  expect(activity.posts.size).toBe(34)
})

test("a list that opens on newer posts has them, though its next page is still on its way", async () => {
  const { departmentStore } = await backend.signIn("ada@kivo.test")
  await departmentStore.getDepartment("formula-fyris")
  const department = departmentStore.departmentByKey("formula-fyris")
  await department?.getLatestPost()
  const actor = { type: "department", key: "formula-fyris" } as const
  await backend.control.writePost({ actor, target: actor, message: "Second" })
  const path = "/student-app/v5/departments/formula-fyris/posts"
  // The first request takes 1 ms and the second 300 ms, so the two calls below overlap.
  for (const delayMs of [1, 300]) await backend.control.replyWith({ method: "GET", path, delayMs })

  await Promise.all([department?.getLatestPost(), department?.getPosts()])
  expect(department?.latestPost?.message).toBe("Second")
})

test("a damaged post, or a picture without its sizes or of an unknown type, costs only itself", async () => {
  const path = "/student-app/v5/departments/formula-fyris/posts"
  const { departmentStore } = await backend.signIn("ada@kivo.test")
  await departmentStore.getDepartment("formula-fyris")
  const department = departmentStore.departmentByKey("formula-fyris")!
  await department.getPosts()
  const before = department.postsByCreatedAt.map(({ key }) => key)
  // With an empty list, the later comparison of keys would prove nothing.
  expect(before).not.toEqual([])
  const [first, ...rest] = await backend.readReply(path)
  const size = { url: "https://images.kivo.example/a", width: 4, height: 3 }
  const names = ["original", "thumbnail1024", "thumbnail512", "thumbnail256", "thumbnail64"]
  // Gives every name a full size, so the type is all that sets `unknownFile` apart.
  const image = { blurHash: "", ...Object.fromEntries(names.map((name) => [name, size])) }
  const unknownFile = { fileKey: "g", mimeType: "image/heic", index: 0, type: "image", image }
  const body = [
    {
      ...first,
      files: [{ fileKey: "f", image: null }, unknownFile],
      reactions: { ...first.reactions, self: "wave" },
    },
    { ...first, postKey: null },
    null,
    ...rest,
  ]
  await backend.control.replyWith({ method: "GET", path, body })

  await department.getPosts(true)
  expect(department.getPostsStatus).toBe("done")
  // The copy without a key and the null entry vanish, while the first post stays and loses just
  // its two files.
  expect(department.postsByCreatedAt.map(({ key }) => key)).toEqual(before)
  expect(department.postsByCreatedAt.find(({ key }) => key === first.postKey)?.images).toEqual([])
})
