/** @jest-environment node */
import { when } from "mobx"

import {
  type PartialDepartmentDto,
  partialDepartmentMapper,
} from "@/services/api/department/partialDepartmentMapper"
import { postDto } from "@/services/api/post/postDto.fixture"

import { pressClock } from "../helpers/pressClock"
import { setUpBackendStores } from "../helpers/setUpBackendStores"

// Jest lifts this above the imports, so the stores get the fixture from the start. The factory has
// to load it by itself, since imported names aren't there yet.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const FOLLOW = "/student-app/v3/departments/follow"

const backend = setUpBackendStores()

/** Ada follows the choir, and not the robotics club. */
const open = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { departmentStore } = rootStore
  // Everything is loaded before a test goes on, as the lookups below find only what the store
  // holds.
  await Promise.all([
    departmentStore.getDepartment("fyris-robotik"),
    departmentStore.getDepartment("fyris-akademiska-kor"),
    departmentStore.getFollowCount(),
  ])
  const robotics = departmentStore.departmentByKey("fyris-robotik")
  const choir = departmentStore.departmentByKey("fyris-akademiska-kor")
  // Stops a test early if the sample data change, and narrows both to departments that are there.
  if (!robotics || !choir) throw new Error("The sample data have both departments")
  return { ...rootStore, rootStore, departmentStore, rootNode: rootStore.rootNode, robotics, choir }
}

test("a department comes with its place in the tree", async () => {
  const { robotics } = await open()
  // A branch starts at the top of the tree, so its first node is the country.
  expect(robotics.zyrNode?.branch[0]?.name).toBe("Sweden")
  expect(robotics.details?.contactDetails.hasContactDetails).toBe(true)
})

const faculty = { orgNodeKey: "faculty", name: "Faculty of Arts", type: "faculty" }

test.each([
  ["missing", undefined, undefined],
  ["null", null, undefined],
  ["empty", [], undefined],
  ["without its own place", [faculty], ["Faculty of Arts"]],
  ["damaged", [null, faculty], ["Faculty of Arts"]],
])("a department whose branch is %s opens, with the place that can be told", async (_, branch, above) => {
  const { departmentStore } = await backend.signIn("ada@kivo.test")
  const path = "/student-app/v3/departments/department/fyris-robotik"
  await departmentStore.getDepartment("fyris-robotik")
  const record = await backend.readReply(path)
  const orgNode = { orgNodeKey: "arts", name: null, type: "faculty" }
  // Only the place is replaced in an otherwise real reply. The new key `choir` makes it a
  // department that the store doesn't hold, so nothing known before can fill in what the branch
  // lacks.
  const body = { ...record, departmentKey: "choir", orgNode, orgNodeKey: "arts", orgNodeBranch: branch }
  await backend.control.replyWith({ method: "GET", path, body })

  expect(await departmentStore.getDepartment("fyris-robotik")).toBe("done")
  const choir = departmentStore.departmentByKey("choir")
  expect(choir?.details).toBeDefined()
  // Undefined means that the tree has no node for `arts`: `zyrNode` is null and the chain stops.
  // The last two cases do give a node, and the null entry in the damaged branch is passed over.
  expect(choir?.zyrNode?.branch.map(({ name }) => name)).toEqual(above)
})

const club = { key: "club", followerCount: 1, following: false, logo: null, name: "Club" }

test("a newer record keeps what is known of a place that it can't tell, unless the department has moved", async () => {
  const { departmentStore } = await backend.signIn("ada@kivo.test")
  const place = { zyrNodeKey: "arts", zyrNodeName: "Arts", zyrNodeType: "school" as const }
  const merge = (record: object) => {
    // Puts the club back in Arts before each record, so that no case builds on the one before.
    departmentStore.addDepartment({ ...club, ...place })
    const dto = { departmentKey: "club", name: "Club", followerCount: 1, isFollowing: false, ...record }
    departmentStore.addDepartment(partialDepartmentMapper(dto as PartialDepartmentDto))
    return departmentStore.departmentByKey("club")
  }
  expect(merge({ orgNode: null })).toMatchObject(place)
  // The name is a number and can't be read. The held place then stays as a whole: the type remains
  // `school` although the record says `faculty`.
  expect(merge({ orgNode: { orgNodeKey: "arts", name: 5, type: "faculty" } })).toMatchObject(place)
  // Here the key differs, so Arts isn't carried over to the new node. The name falls back to
  // empty, and the type is the record's own.
  expect(merge({ orgNode: { orgNodeKey: "law", name: null, type: "union" } })).toMatchObject({
    ...{ zyrNodeKey: "law", zyrNodeName: "", zyrNodeType: "union" },
  })
})

test.each([
  ["both are taken, the second first", { delayMs: 500 }, { delayMs: 0 }, false],
  ["the first is refused late", { delayMs: 500, status: 400 }, {}, false],
  ["the second is refused", {}, { status: 400 }, true],
  ["both are refused", { status: 400 }, { status: 400 }, false],
])("following and unfollowing at once: %s", async (_, follow, unfollow, isFollowing) => {
  const { departmentStore, robotics } = await open()
  await backend.control.replyWith({ method: "POST", path: FOLLOW, ...follow })
  await backend.control.replyWith({ method: "DELETE", path: FOLLOW, ...unfollow })

  // Not awaited, so that the second press falls while the first is still on its way. Ada follows 4
  // departments at the start, hence 5 and then 4.
  const presses = [robotics.toggleFollowing()]
  expect([robotics.following, departmentStore.followCount]).toEqual([true, 5])
  presses.push(robotics.toggleFollowing())
  expect([robotics.following, departmentStore.followCount]).toEqual([false, 4])
  await Promise.all(presses)
  const shown = [robotics.following, departmentStore.followCount]
  // The outcome is what the server accepted. If only the unfollow is refused, the follow stands
  // and the count is 5; if both are refused, it is back at 4.
  expect(shown).toEqual([isFollowing, isFollowing ? 5 : 4])
  // Asks the server for its own state: had the screen drifted from it, these replies would change
  // what is shown.
  await Promise.all([departmentStore.getDepartment("fyris-robotik"), departmentStore.getFollowCount()])
  expect([robotics.following, departmentStore.followCount]).toEqual(shown)
})

test("of several presses during a slow reply only the last one is sent", async () => {
  const { robotics } = await open()
  await backend.control.replyWith({ method: "POST", path: FOLLOW, delayMs: 500 })
  // The presses give true, false, true, false. The first is sent at once, the two in the middle
  // are overtaken while it waits, and the last goes out as the DELETE.
  await Promise.all([1, 2, 3, 4].map(() => robotics.toggleFollowing()))
  expect((await backend.control.requests(FOLLOW)).map(({ method }) => method)).toEqual(["POST", "DELETE"])
  expect(robotics.following).toBe(false)
})

test("what was asked for before a press, and comes after its answer, doesn't undo it", async () => {
  const { departmentStore, robotics } = await open()
  const { key, name, zyrNodeKey, zyrNodeName, zyrNodeType } = robotics
  // Tells the state before the press. Together with the old count of 4 it is held back for 500 ms,
  // so that both arrive after the press has been answered.
  const record = { departmentKey: key, name, followerCount: 1, isFollowing: false }
  const orgNode = { orgNodeKey: zyrNodeKey, name: zyrNodeName, type: zyrNodeType }
  const path = "/student-app/v3/departments"
  await backend.control.replyWith({
    method: "GET",
    path: `${path}/followed`,
    delayMs: 500,
    body: [{ ...record, orgNode }],
  })
  await backend.control.replyWith({
    method: "GET",
    path: `${path}/follow-count`,
    delayMs: 500,
    body: { count: 4 },
  })

  const loads = [departmentStore.getFollowedDepartments(), departmentStore.getFollowCount()]
  await robotics.toggleFollowing()
  // Makes sure that the list really is still on its way. Had it come earlier, the test would pass
  // without showing anything.
  expect(departmentStore.getFollowedDepartmentsStatus).toBe("pending")
  await Promise.all(loads)
  // The late record is still taken over, as its `followerCount` shows. Just its `following` gives
  // way to the press.
  expect(robotics).toMatchObject({ following: true, followerCount: 1 })
  expect(departmentStore.followCount).toBe(5)
})

test("a press that waits at the sign-out isn't sent in the next student's name", async () => {
  const { robotics, rootStore } = await open()
  await backend.control.replyWith({ method: "POST", path: FOLLOW, delayMs: 500 })
  const presses = [robotics.toggleFollowing(), robotics.toggleFollowing()]
  // At this moment the POST is on its way and the second press waits behind it. A DELETE in the
  // requests would be that press, sent after the sign-out.
  rootStore.signOutReset()
  await Promise.all(presses)
  await pressClock.allAnswered()
  expect((await backend.control.requests(FOLLOW)).map(({ method }) => method)).toEqual(["POST"])
})

test("a record that is read while a follow is on its way doesn't undo the press", async () => {
  const { departmentStore, robotics } = await open()
  await backend.control.replyWith({ method: "POST", path: FOLLOW, delayMs: 500 })
  const press = robotics.toggleFollowing()
  await departmentStore.getDepartment("fyris-robotik")
  expect(robotics.following).toBe(true)
  await press
  expect([robotics.following, departmentStore.followCount]).toEqual([true, 5])
})

test("a list ends as the server has it: what its first department becomes is asked for all", async () => {
  const { departmentStore, robotics, choir } = await open()
  // The choir comes first and goes from followed to not followed, so unfollowing is asked for
  // both. Robotics flips to followed on the screen until the answer is in.
  departmentStore.toggleFollowings([choir, robotics])
  expect([choir.following, robotics.following]).toEqual([false, true])

  // The call above isn't awaited, so this waits for robotics to fall back, and fails the test
  // after 20 seconds.
  await when(() => !robotics.following, { timeout: 20_000 })
  await departmentStore.getFollowedDepartments()
  // Of the 4 followed at the start only the choir is gone. Robotics wasn't among them, so 3
  // remain.
  expect([choir.following, robotics.following, departmentStore.followCount]).toEqual([false, false, 3])
})

test("a refresh keeps the followers that are held until the new ones are there", async () => {
  const { departmentStore, robotics, userStore } = await open()
  await robotics.getFollowers(true)
  const followers = userStore.usersByKeys(robotics.getFollowerUserKeys)
  expect(followers.length).toBeGreaterThan(5)

  const path = "/student-app/v5/departments/fyris-robotik/followers"
  await backend.control.replyWith({ method: "GET", path, status: 400 })
  const refresh = robotics.getFollowers(true)
  // A full record that comes in during the refresh mustn't take the follower keys away either.
  await departmentStore.getDepartment("fyris-robotik")
  await refresh
  expect(robotics.getFollowersStatus).toBe("error")
  expect(userStore.usersByKeys(robotics.getFollowerUserKeys)).toEqual(followers)

  await backend.control.forgetRequests()
  // The first load found no further page, and the failed refresh leaves that as it was, so asking
  // for the next page sends nothing.
  await robotics.getFollowers()
  expect(await backend.control.requests(path)).toHaveLength(0)
})

test.each([
  ["getFollowers", "followers", { userKey: "signe", firstName: "Signe", lastName: "", profilePicture: null }],
  ["getPosts", "posts", postDto()],
] as const)("%s doesn't ask again for a page that can't be read", async (load, name, first) => {
  const { robotics } = await open()
  const path = `/student-app/v5/departments/fyris-robotik/${name}`
  // As long as a full page of followers, so its length alone suggests that more will come.
  const damaged = Array.from({ length: 100 }, () => null)
  for (const body of [[first, ...damaged.slice(1)], damaged])
    await backend.control.replyWith({ method: "GET", path, body })

  // For followers, the first page has one readable entry, which moves the cursor to `signe`. The
  // second brings nothing new, so the third call sends no request.
  for (let page = 0; page < 3; page++) await robotics[load]()
  expect(await backend.control.requests(path)).toHaveLength(2)
})

test("a slow reply to an earlier search doesn't replace a later one's result", async () => {
  const { departmentStore } = await open()
  const path = "/student-app/v4/search/departments"
  // Holds back one reply, the one to the first search, so that the later search is answered before
  // it.
  await backend.control.replyWith({ method: "POST", path, delayMs: 500 })
  await Promise.all([departmentStore.search("kör"), departmentStore.search("robot")])
  expect(departmentStore.searchResult.map(({ key }) => key)).toEqual(["fyris-robotik"])
  await departmentStore.search("")
  expect(departmentStore.searchResult).toEqual([])
})

test("a school that turns up in another country takes all that refers to it along", async () => {
  const { accountService, rootNode, robotics } = await open()
  const school = rootNode.descendantByKey("fyrisvalla-universitet")
  await school?.getChildrenAndDepartments()
  const departments = school?.departmentsByName

  const record = {
    key: "fyrisvalla-universitet",
    name: "Moved",
    type: "school",
    __unsafeParent: null,
  } as const
  // The school arrives as a child of Norway while the tree already holds it under Sweden. Nothing
  // is loaded afterwards, so the checks below see what the tree alone brings about.
  rootNode.addZyrNode({
    key: "no",
    name: "Norway",
    type: "country",
    __unsafeParent: null,
    children: [record],
  })

  expect(accountService.account?.studentAppWorkspace?.country?.name).toBe("Norway")
  expect(robotics.zyrNode?.branch.map(({ name }) => name)).toEqual(
    expect.arrayContaining(["Norway", "Moved"]),
  )
  // The record names no departments, and those loaded before the move have to stay with the node.
  expect(school?.departmentsByName).toEqual(departments)
})

test("a node's departments and children are loaded once", async () => {
  const { departmentStore, rootNode } = await open()
  const school = rootNode.descendantByKey("fyrisvalla-universitet")
  await school?.getChildrenAndDepartments()
  // Empties the list of requests, so that only the second call is counted.
  await backend.control.forgetRequests()
  await school?.getChildrenAndDepartments()

  expect(await backend.control.requests()).toEqual([])
  expect(school?.childrenByName.map(({ name }) => name)).toEqual([
    "Fyrisvalla studentkår",
    "Teknologkåren Fyris",
  ])
  expect(school?.departmentCount).toBeGreaterThan(0)
  // Leaves the order open, and would also pass if the node listed more than its own departments.
  expect(school?.departmentsByName).toEqual(
    expect.arrayContaining(
      departmentStore.departmentsByKeys(school?.departments.map(({ key }) => key) ?? []),
    ),
  )
  // The number of departments is left open, while the four sections are fixed by the sample data.
  expect(school?.childrenByName[1]?.metaLabel).toMatch(/^4 sections, \d+ departments$/)
})
