import { types } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

import { addToMap } from "./addToMap"

const JobModel = types
  .model("Job", { key: types.identifier, title: types.string, visits: 0 })
  .actions((self) => ({
    setSelf({ title }: { key: string; title: string }) {
      self.title = title
      self.visits++
    },
  }))
const StoreModel = types.model({ jobs: types.map(JobModel) }).actions((self) => ({
  add(title: unknown) {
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
  expect(store.jobs.get("j1")).toBe(job)
  expect(job).toMatchObject({ title: "Cook", visits: 1 })
  expect(report).toHaveBeenCalledTimes(2)
})
