/*
 * Checks how the office store takes in long lists and how references find their offices. The first
 * tests watch the store through `autorun`, which runs at once and again after each change it
 * depends on, so the lists they collect show every state an observer would see. The later ones
 * look at the slices and at which offices are updated.
 */
import { autorun } from "mobx"
import { addMiddleware } from "mobx-state-tree"

import { anyToReferenceMap } from "@/utils/anyToReferenceMap"
import { delay } from "@/utils/delay"

import type { OfficeLocationSnapshot } from "./OfficeLocationModel"
import { OfficeLocationStoreModel } from "./OfficeLocationStoreModel"

/**
 * Only the office with index 0 is marked as filtered, which the last test relies on.
 */
const office = (index: number, label = "Office"): OfficeLocationSnapshot => ({
  ...{ key: `office-${index}`, address: "Storgatan 1", label, filtered: index === 0 },
  coordinates: { latitude: 59, longitude: 18 },
})
/**
 * Enough for two full slices of 250 and a last one of 100.
 */
const offices = Array.from({ length: 600 }, (_, index) => office(index))
const referTo = (held: OfficeLocationSnapshot[]) => anyToReferenceMap(held, "key")

test("a map hears once of all the offices that come together", async () => {
  const store = OfficeLocationStoreModel.create({})
  const counts: number[] = []
  const stop = autorun(() => counts.push(store.placesOf(referTo(offices)).length))
  await store.addOfficeLocationsInSlices(offices)
  stop()
  // The 0 is from the first run, before any office is there. A count for each slice would show up
  // between the two.
  expect(counts).toEqual([0, 600])
})

test("references lead to offices as soon as the store holds them, and to no others", () => {
  const store = OfficeLocationStoreModel.create({})
  const references = referTo([office(2), office(1)])
  const seen: string[][] = []
  const stop = autorun(() => seen.push(store.officesOf(references).map(({ key }) => key)))
  store.addOfficeLocations([office(0), office(1)])
  store.addOfficeLocations([office(2)])
  stop()
  // The order is that of the references and not of arrival: office 2 comes last but is listed
  // first. Office 0 is held but not referred to, so it never shows.
  expect(seen).toEqual([[], ["office-1"], ["office-2", "office-1"]])
  expect(store.officeAmong(references, "office-1")?.key).toBe("office-1")
  expect(store.officeAmong(references, "office-0")).toBeNull()
  expect(store.officeAmong(null, "office-1")).toBeNull()
})

test("the screen gets its turn before, between and after the slices of a long list", async () => {
  const store = OfficeLocationStoreModel.create({})
  const sizes: number[] = []
  let isStored = false
  void store.addOfficeLocationsInSlices(offices).then(() => (isStored = true))
  while (!isStored) {
    sizes.push(store.officeLocations.size)
    // Gives up the turn through a timer, as a screen would, so the size is read between the
    // slices.
    await delay(0)
  }
  // The set drops sizes that were seen more than once in a row.
  expect([...new Set(sizes)]).toEqual([0, 250, 500, 600])
})

test("of offices that come again, only those that have changed are taken in", async () => {
  const store = OfficeLocationStoreModel.create({})
  await store.addOfficeLocationsInSlices(offices)
  const changed: unknown[] = []
  // Sees the calls of actions within the store. `next` lets each go on, so the updates still take
  // place.
  addMiddleware(store, (call, next) => {
    if (call.name === "setSelf") changed.push(call.args[0])
    next(call)
  })

  const moved = office(7, "New office")
  // Office 0 comes back with `filtered` false, but an office that was once filtered stays so. That
  // makes it no change, and only office 7 is left to update.
  await store.addOfficeLocationsInSlices(
    offices.map((held) => (held.key === moved.key ? moved : { ...held, filtered: false })),
  )
  expect(changed).toEqual([moved])
  expect(store.placesOf(referTo([office(0), moved]))).toMatchObject([
    { filtered: true },
    { label: "New office" },
  ])
})
