import { getSnapshot } from "mobx-state-tree"

import { zyrNodeBranchMapper } from "@/services/api/zyr-node/zyrNodeBranchMapper"
import type { ZyrNodeDto } from "@/services/api/zyr-node/zyrNodeMapper"

import { rootZyrNode } from "./rootZyrNode"
import { type ZyrNode, ZyrNodeModel } from "./ZyrNodeModel"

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

const treeOf = (...branches: [ZyrNodeDto[], string][]): ZyrNode => {
  const root = ZyrNodeModel.create(rootZyrNode)
  branches.forEach(([branch, leaf]) => root.addZyrNode(zyrNodeBranchMapper(branch, leaf)))
  return root
}
const keys = (nodes?: readonly ZyrNode[]) => nodes?.map(({ key }) => key)

test("a branch in any order hangs below the root, and a second one merges into it", () => {
  const otherUnion = node("other-union", "union", "school")
  const plainSchool = node("school", "school", "country")
  const root = treeOf(
    [[section, union, school, country], "section"],
    [[otherUnion, country, plainSchool], "other-union"],
  )

  expect(keys(root.children)).toEqual(["country"])
  expect(keys(root.descendantByKey("section")?.branch)).toEqual(["country", "school", "union"])
  expect(keys(root.descendantByKey("school")?.children)).toEqual(["union", "other-union"])
  // A record without a configuration says nothing about it.
  expect(root.descendantByKey("school")?.config).toMatchObject({
    careerEnabled: true,
    segmentationType: "year",
  })
})

test("ancestors are found by type, the node itself never", () => {
  const root = treeOf([[section, union, school, country], "section"])
  expect(root.descendantByKey("section")?.parentByType("school")?.key).toBe("school")
  expect(root.descendantByKey("school")?.parentByType("school")).toBeNull()
  expect(root.branch).toEqual([])
  expect(root.descendantByKey("ROOT_NODE")).toBeNull()
})

test("a record that doesn't fit changes nothing, and the ones beside it still arrive", () => {
  const root = treeOf([[school, country], "school"])
  const before = getSnapshot(root)
  const misfit = { key: "country", name: "New name", type: "planet" as "country", __unsafeParent: null }

  root.addZyrNode(misfit)
  expect(getSnapshot(root)).toEqual(before)

  root.addZyrNodes([misfit, { ...misfit, key: "norway", type: "country" }])
  expect(keys(root.children)).toEqual(["country", "norway"])
})

test("a branch without its leaf can't be mapped, and one that runs in a circle ends", () => {
  expect(() => zyrNodeBranchMapper([country], "section")).toThrow("Could not map zyr node branch")
  expect(zyrNodeBranchMapper([node("a", "union", "b"), node("b", "school", "a")], "a").key).toBe("b")
})
