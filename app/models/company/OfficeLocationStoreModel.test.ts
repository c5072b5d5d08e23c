import { autorun } from "mobx"
import { addMiddleware } from "mobx-state-tree"

import type { OfficeLocationSnapshot } from "./OfficeLocationModel"
import { OfficeLocationStoreModel } from "./OfficeLocationStoreModel"

const office = (index: number, label = "Office"): OfficeLocationSnapshot => ({
  ...{ key: `office-${index}`, address: "Storgatan 1", label, filtered: index === 0 },
  coordinates: { latitude: 59, longitude: 18 },
})
const offices = Array.from({ length: 600 }, (_, index) => office(index))
const keys = offices.map(({ key }) => key)

test("a map hears once of all the offices that come together", async () => {
  const store = OfficeLocationStoreModel.create({})
  const counts: number[] = []
  const stop = autorun(() => counts.push(store.placesByKeys(keys).length))
  await store.addOfficeLocationsInSlices(offices)
  stop()
  expect(counts).toEqual([0, 600])
})

test("of offices that come again, only those that have changed are taken in", async () => {
  const store = OfficeLocationStoreModel.create({})
  await store.addOfficeLocationsInSlices(offices)
  const changed: unknown[] = []
  addMiddleware(store, (call, next) => {
    if (call.name === "setSelf") changed.push(call.args[0])
    next(call)
  })

  const moved = office(7, "New office")
  await store.addOfficeLocationsInSlices(
    offices.map((held) => (held.key === moved.key ? moved : { ...held, filtered: false })),
  )
  expect(changed).toEqual([moved])
  expect(store.placesByKeys(["office-0", "office-7"])).toMatchObject([
    { filtered: true },
    { label: "New office" },
  ])
})
