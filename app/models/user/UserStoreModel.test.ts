/*
 * Checks how users reach the store from full records, from lists and through the pages of what
 * they follow. The tests run a real root store on a fake environment, whose responders are keyed
 * by method and path. A user is therefore fetched, mapped, stored and linked to places, companies
 * and departments in one go, and then read back through `userByKey`. Several tests hold on to the
 * same user object while newer records arrive, which shows that it is updated in place.
 */
import { companyDto, companyProfileDto, officeDto } from "@/services/api/company/companyDto.fixture"
import type { UserDto } from "@/services/api/user/userMapper"
import type { ZyrNodeDto } from "@/services/api/zyr-node/zyrNodeMapper"
import { partialUserMapper } from "@/services/api/user/partialUserMapper"
import { imageDto } from "@/services/api/value/imageDto.fixture"

import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

/**
 * Out of order on purpose: read by `parentKey`, Physics lies in Fyris and Fyris in Sweden, but the
 * school comes last.
 */
const branch: ZyrNodeDto[] = [
  { orgNodeKey: "section", name: "Physics", type: "section", parentKey: "school" },
  { orgNodeKey: "country", name: "Sweden", type: "country", parentKey: null },
  { orgNodeKey: "school", name: "Fyris", type: "school", parentKey: "country" },
]

/**
 * A full record without a place. The given fields are spread last, so they replace the defaults,
 * and the year 2999 keeps the verification in the future.
 */
const userDto = (fields: Partial<UserDto> = {}): UserDto => ({
  userKey: "otto",
  firstName: "Otto",
  lastName: "Berg",
  profilePicture: null,
  bio: "Drummer",
  companyFollowCount: 1,
  departmentFollowCount: 12,
  socials: { instagramUrl: "https://instagram.test/otto" },
  verifiedStudentUntil: "2999-01-01T00:00:00.000Z",
  ...fields,
})

const open = (responders: Parameters<typeof fakeEnvironment>[0]) => {
  const fake = fakeEnvironment(responders)
  // The environment is the second argument of `create`, through which MobX-State-Tree makes it
  // available to the whole tree.
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  return { ...fake, userStore: rootStore.userStore }
}

// The user has to arrive in each case, and only the place may be missing. An unknown type, a null
// entry or a school without a parent key still leaves Physics as the place.
test.each([
  ["a branch in any order", branch, "Physics"],
  ["no branch", undefined, undefined],
  ["an empty branch", [], undefined],
  ["a place of an unknown type", [{ ...branch[0]!, type: "moon" as never }], "Physics"],
  ["gaps in the branch", [null, { ...branch[2]!, parentKey: undefined }, ...branch.slice(0, 2)], "Physics"],
])("a user with %s", async (_, orgNodeBranch, place) => {
  const { userStore } = open({ "get /v5/users/otto": () => ({ data: userDto({ orgNodeBranch }) }) })
  expect(await userStore.getUser("otto")).toBe("done")
  const otto = userStore.userByKey("otto")
  expect(otto).toMatchObject({ fullName: "Otto Berg", bio: "Drummer", departmentFollowCount: 12 })
  // Instagram is the only link in the default record, so it stands first. Its id joins the owner
  // `usr` with the link `igm`.
  expect(otto?.contactDetails?.socials[0]?.recordTargetId).toBe("usr_igm")
  expect(otto?.zyrNode?.name).toBe(place)
})

test("what a list says of a user takes nothing away from the full record", async () => {
  const { userStore } = open({ "get /v5/users/otto": () => ({ data: userDto({ orgNodeBranch: branch }) }) })
  userStore.addUsers([partialUserMapper(userDto())])
  // Fetched once and used to the end, so the later checks fail if the store replaces the user
  // instead of updating it.
  const otto = userStore.userByKey("otto")
  expect(otto).toMatchObject({ fullName: "Otto Berg", departmentFollowCount: undefined })

  await userStore.getUser("otto")
  // This list record brings only the new last name. The counts, the bio, the place and the contact
  // details must survive from the full record.
  userStore.addUsers([partialUserMapper(userDto({ lastName: "Lind" }))])
  expect(otto).toMatchObject({
    ...{ fullName: "Otto Lind", bio: "Drummer", zyrNode: { name: "Physics" } },
    ...{ departmentFollowCount: 12, companyFollowCount: 1, contactDetails: { hasContactDetails: true } },
  })
})

test("a newer record keeps the place and picture that it can't tell, and drops a picture that has gone", async () => {
  // A branch with nothing but null, a count of null and a picture without any address: none of
  // them says anything usable, so the earlier values have to stay.
  const damaged = { orgNodeBranch: [null], companyFollowCount: null, profilePicture: { blurHash: "L0" } }
  const replies = [
    userDto({ orgNodeBranch: branch, profilePicture: imageDto }),
    userDto(damaged as unknown as Partial<UserDto>),
    userDto(),
  ]
  // Each request takes the next reply: first the complete record, then the damaged one, then the
  // one whose picture is plainly null.
  const { userStore } = open({ "get /v5/users/otto": () => ({ data: replies.shift() }) })
  await userStore.getUser("otto")
  const otto = userStore.userByKey("otto")
  // An empty object matches whatever addresses the picture has, so this only asks that a picture
  // is there.
  const known = { companyFollowCount: 1, zyrNode: { name: "Physics" }, profilePicture: { url: {} } }
  expect(otto).toMatchObject(known)
  await userStore.getUser("otto")
  expect(otto).toMatchObject(known)
  await userStore.getUser("otto")
  expect(otto?.profilePicture).toBeNull()
})

test("the departments that a user follows, page by page", async () => {
  const orgNode = { orgNodeKey: "school", name: "Fyris", type: "school" }
  const { userStore, requests } = open({
    "get /v5/users/otto/departments": (query) => {
      const { limit, offset } = query as { limit: number; offset: number }
      // There are 12 departments, d0 to d11. With a limit of 10, offset 0 gives d0 to d9 and
      // offset 10 gives the last two.
      const keys = Array.from({ length: 12 }, (_, index) => `d${index}`).slice(offset, offset + limit)
      const fields = { name: "Club", logo: null, followerCount: 1, isFollowing: false, orgNode }
      return { data: keys.map((departmentKey) => ({ departmentKey, ...fields })) }
    },
  })
  userStore.addUsers([partialUserMapper(userDto())])
  const otto = userStore.userByKey("otto")
  // Both calls start before any reply, so the second finds the status pending and sends nothing.
  await Promise.all([otto?.getFollowedDepartments(), otto?.getFollowedDepartments()])
  expect(requests).toHaveLength(1)
  await otto?.getFollowedDepartments()
  // 10 from the first page and 2 from the second. This holds only if the offset moved by 10 in
  // between.
  expect(otto?.followedDepartments.map(({ key }) => key)).toHaveLength(12)
})

test("the companies that a user follows come with their offices", async () => {
  // The office comes nested in the company's profile, and has to be readable through the user's
  // reference to the company.
  const companyProfile = companyProfileDto("bank", { officeLocations: [officeDto("quay")] })
  const { userStore } = open({
    "get /v5/users/otto/companies": () => ({ data: [{ ...companyDto("bank"), companyProfile }] }),
  })
  userStore.addUsers([partialUserMapper(userDto())])
  const otto = userStore.userByKey("otto")
  await otto?.getFollowedCompanies()
  expect(otto?.followedCompanies.map(({ name }) => name)).toEqual(["bank"])
  expect(otto?.followedCompanies[0]?.profile?.locationList?.map(({ key }) => key)).toEqual(["quay"])
})
