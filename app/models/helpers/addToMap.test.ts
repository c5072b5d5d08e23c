/*
 * Runs `addToMap` against small throwaway models and a silenced logger. The first test pushes
 * titles through a store action and watches the map, the identity of the held entity and the
 * number of reports; the second looks at the wording of one report.
 */
import { types } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

import { addToMap } from "./addToMap"

const JobModel = types
  .model("Job", { key: types.identifier, title: types.string, visits: 0 })
  .actions((self) => ({
    setSelf({ title }: { key: string; title: string }) {
      self.title = title
      // Counts merges only: the first add goes through `map.set`, so "Baker" leaves 0 and "Cook"
      // makes it 1.
      self.visits++
    },
  }))
const StoreModel = types.model({ jobs: types.map(JobModel) }).actions((self) => ({
  add(title: unknown) {
    // The cast gets null and undefined past the compiler, so that the check at run time has to
    // refuse them.
    addToMap(self.jobs, { key: "j1", title: title as string })
  },
}))

test("a record is added, then merged, and one that doesn't fit changes nothing", () => {
  const report = jest.spyOn(logger, "error").mockImplementation()
  const store = StoreModel.create()
  store.add(null)
  expect(store.jobs.size).toBe(0)

  store.add("Baker")
  const job = store.jobs.get("j1")
  store.add("Cook")
  store.add(undefined)
  // The same instance has to survive the merge, since whoever holds a reference to it would
  // otherwise keep a dead node.
  expect(store.jobs.get("j1")).toBe(job)
  expect(job).toMatchObject({ title: "Cook", visits: 1 })
  expect(report).toHaveBeenCalledTimes(2)
})

test("the report of a record that doesn't fit names its fields, and quotes none of them", () => {
  const report = jest.spyOn(logger, "error").mockImplementation()
  const TicketModel = types
    .model("Ticket", { key: types.identifier, owner: types.model("Owner", { name: types.string, age: 0 }) })
    .actions(() => ({ setSelf() {} }))
  const store = types.model({ tickets: types.map(TicketModel) }).create()

  const owner = { name: ["Ada"], age: "thirty" } as unknown as { name: string }
  addToMap(store.tickets, { key: "qr-secret", owner })

  const { message } = report.mock.lastCall![0] as Error
  expect(message).toBe(
    "Ticket can't hold this: /owner/name is array, not string; /owner/age is string, not number",
  )
})
