/*
 * Sorts samples of plain and MobX-State-Tree values into empty and present ones; a wrong verdict
 * leaves its value in the filtered list.
 */
import { types } from "mobx-state-tree"

import { isEmpty } from "./isEmpty"

/**
 * The model has a `size` of 0 on purpose: it must not pass for an empty map.
 */
const store = types
  .model("Store", { size: 0, list: types.array(types.string), map: types.map(types.string) })
  .create({})
const filledMap = types.map(types.string).create({ key: "value" })

test("empty collections and missing values leave nothing to show; a model always shows", () => {
  const empty = [undefined, null, "", 0, false, [], store.list, store.map, new Set(), new Map()]
  const present = [store, filledMap, "text", [0], {}, new Set([0])]
  expect(empty.filter((data) => !isEmpty(data))).toEqual([])
  expect(present.filter(isEmpty)).toEqual([])
})
