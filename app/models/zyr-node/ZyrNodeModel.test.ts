/*
 * Checks how branches of nodes are merged into one tree below the root. A branch arrives as a
 * loose list of records plus the key of its leaf. The mapper turns it into a nested record that
 * starts at the top, and `addZyrNode` merges that into what the tree already holds. The tests
 * cover nodes that move, branches that are cut short or contradict the tree, and records that
 * don't fit.
 */
import { getSnapshot } from "mobx-state-tree"

import { zyrNodeBranchMapper } from "@/services/api/zyr-node/zyrNodeBranchMapper"
import type { ZyrNodeDto } from "@/services/api/zyr-node/zyrNodeMapper"

import { rootZyrNode } from "./rootZyrNode"
import { type ZyrNode, ZyrNodeModel } from "./ZyrNodeModel"

/**
 * The key doubles as the name, and a node without a parent key is the top of its branch.
 */
const node = (orgNodeKey: string, type: ZyrNodeDto["type"], parentKey?: string): ZyrNodeDto => ({
  orgNodeKey,
  name: orgNodeKey,
  type,
  parentKey,
})
const config = { careerEnabled: true, segmentation: "year" as const }

const country = node("country", "country")
const school = { ...node("school", "school", "country"), config }
const union = node("union", "union", "school")
const section = node("section", "section", "union")

/**
 * Adds the branches one after the other, so a later one meets the nodes that the earlier ones
 * left.
 */
const treeOf = (...branches: [ZyrNodeDto[], string][]): ZyrNode => {
  const root = ZyrNodeModel.create(rootZyrNode)
  branches.forEach(([branch, leaf]) => root.addZyrNode(zyrNodeBranchMapper(branch, leaf)))
  return root
}
const keys = (nodes?: readonly ZyrNode[]) => nodes?.map(({ key }) => key)

test("a branch in any order hangs below the root, and a second one merges into it", () => {
  const otherUnion = node("other-union", "union", "school")
  // The same school without its configuration. It comes second, so a careless merge would wipe the
  // one already stored.
  const plainSchool = node("school", "school", "country")
  const root = treeOf(
    [[section, union, school, country], "section"],
    [[otherUnion, country, plainSchool], "other-union"],
  )

  expect(keys(root.children)).toEqual(["country"])
  // A branch runs from the top down and leaves out both the root and the node itself.
  expect(keys(root.descendantByKey("section")?.branch)).toEqual(["country", "school", "union"])
  expect(keys(root.descendantByKey("school")?.children)).toEqual(["union", "other-union"])
  // A record without a configuration says nothing about it.
  expect(root.descendantByKey("school")?.config).toMatchObject({
    careerEnabled: true,
    segmentationType: "year",
  })
})

describe("a node that turns up in another place than before", () => {
  // Walks the tree depth first and writes each node as a path, such as "country/school/union", so
  // one list shows the whole shape.
  const places = (root: ZyrNode) => {
    const all = (nodes: ZyrNode[]): ZyrNode[] => nodes.flatMap((child) => [child, ...all(child.children)])
    return all(root.children).map(({ key, branch }) => [...(keys(branch) ?? []), key].join("/"))
  }
  const otherCountry = node("other-country", "country")

  // A node moves only when the new branch names a parent that can hold it. The school goes to the
  // other country and takes the union and section along. A union without a parent key says nothing
  // about its place, so it stays. A school below its own union would close a circle, so nothing
  // moves there either.
  test.each<[string, [ZyrNodeDto[], string], string[]]>([
    [
      "moves there with all below it",
      [[{ ...school, parentKey: "other-country" }, otherCountry], "school"],
      [
        "country",
        "other-country",
        "other-country/school",
        "other-country/school/union",
        "other-country/school/union/section",
      ],
    ],
    [
      "stays where it is when its branch is cut short",
      [[{ ...union, parentKey: null }, section], "section"],
      ["country", "country/school", "country/school/union", "country/school/union/section"],
    ],
    [
      "stays where it is when it would lie below itself",
      [
        [
          { ...school, parentKey: "union" },
          { ...union, parentKey: null },
        ],
        "school",
      ],
      ["country", "country/school", "country/school/union", "country/school/union/section"],
    ],
    [
      "is the root itself when the branch begins with it",
      [[node("ROOT_NODE", "root"), { ...country, parentKey: "ROOT_NODE" }, school], "school"],
      ["country", "country/school", "country/school/union", "country/school/union/section"],
    ],
  ])("%s", (_, branch, expected) => {
    const root = treeOf([[section, union, school, country], "section"])
    // Fetched before the change and compared by identity afterwards: a node that was removed and
    // made anew would have the same key but fail.
    const held = root.descendantByKey("section")

    root.addZyrNode(zyrNodeBranchMapper(...branch))

    expect(places(root)).toEqual(expected)
    // Pages that show a node keep it.
    expect(root.descendantByKey("section")).toBe(held)
  })

  test("a node takes the children that it asked for, wherever they were", () => {
    const root = treeOf([[section, union, school, country], "section"], [[otherCountry], "other-country"])
    // The union's record still names the school as its parent, but the node that asked for its
    // children wins. The section follows the union.
    root.descendantByKey("other-country")?.addZyrNodes([zyrNodeBranchMapper([union], "union")])
    expect(places(root)).toEqual([
      "country",
      "country/school",
      "other-country",
      "other-country/union",
      "other-country/union/section",
    ])
  })
})

test("ancestors are found by type, the node itself never", () => {
  const root = treeOf([[section, union, school, country], "section"])
  expect(root.descendantByKey("section")?.parentByType("school")?.key).toBe("school")
  // The search starts above the node, so a school doesn't find itself.
  expect(root.descendantByKey("school")?.parentByType("school")).toBeNull()
  expect(root.branch).toEqual([])
  // The root isn't its own descendant, so its key finds nothing.
  expect(root.descendantByKey("ROOT_NODE")).toBeNull()
})

test("a record that doesn't fit changes nothing, and the ones beside it still arrive", () => {
  const root = treeOf([[school, country], "school"])
  const before = getSnapshot(root)
  // The cast lets a type through that the model doesn't know. The new name is fine in itself, but
  // must not be taken over on its own.
  const misfit = { key: "country", name: "New name", type: "planet" as "country", __unsafeParent: null }

  root.addZyrNode(misfit)
  expect(getSnapshot(root)).toEqual(before)

  // The misfit comes first, so Norway only arrives if the loop goes on after it.
  root.addZyrNodes([misfit, { ...misfit, key: "norway", type: "country" }])
  expect(keys(root.children)).toEqual(["country", "norway"])
})

test("a branch without its leaf can't be mapped, and one that runs in a circle ends", () => {
  // The branch must contain the leaf it was asked for; here the section is missing.
  expect(() => zyrNodeBranchMapper([country], "section")).toThrow("Could not map zyr node branch")
  // a lies below b and b below a. The walk up from a reaches b and stops there instead of going
  // round, which makes b the top.
  expect(zyrNodeBranchMapper([node("a", "union", "b"), node("b", "school", "a")], "a").key).toBe("b")
})
