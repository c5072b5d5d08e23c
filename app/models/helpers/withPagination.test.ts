/*
 * Checks how `withPagination` moves its offset, chooses the size of the next page and notices the
 * last one, on bare models that have nothing else.
 */
import { getSnapshot, types } from "mobx-state-tree"

import { withPagination } from "./withPagination"

const createList = (sizes?: Parameters<typeof withPagination>[0]) =>
  types.model("List", {}).extend(withPagination(sizes)).create()

test("a list starts with a page of its own size, and each list by itself", () => {
  const ListModel = types
    .model("List", {})
    .extend(withPagination({ offsetIncrement: 10, initialOffsetIncrement: 5 }))
  const list = ListModel.create()
  expect(list).toMatchObject({ currentOffset: 0, offsetIncrement: 5, onLastPage: false })

  list.flipPage(5)
  expect(list).toMatchObject({ currentOffset: 5, offsetIncrement: 10, onLastPage: false })
  expect(ListModel.create().offsetIncrement).toBe(5)

  // 9 items of the 10 asked for mean that no more follow, and the offset goes from 5 to 14.
  list.flipPage(9)
  expect(list).toMatchObject({ currentOffset: 14, onLastPage: true })
  // A full page afterwards doesn't take that back, only `reread` does.
  list.flipPage(10)
  expect(list.onLastPage).toBe(true)

  list.reread()
  expect(list).toMatchObject({ currentOffset: 0, offsetIncrement: 10, onLastPage: false })
  list.reread(true)
  expect(list.offsetIncrement).toBe(5)
  // The pager's state stays out of snapshots.
  expect(getSnapshot(list)).toEqual({})
})

// Without a number asked for, the page size counts, 20 by default.
test.each([
  [20, undefined, false],
  [19, undefined, true],
  [0, undefined, true],
  [7, 7, false],
  [7, 8, true],
])("%d items of %p asked for: on the last page %s", (received, askedFor, onLastPage) => {
  const list = createList()
  list.flipPage(received, askedFor)
  expect(list).toMatchObject({ onLastPage, currentOffset: received })
})
