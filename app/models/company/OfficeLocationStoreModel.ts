import { compareStructural, untracked } from "mobx"
import { getSnapshot, type SnapshotOut, types } from "mobx-state-tree"

import { delay } from "@/utils/delay"
import { isNotNull } from "@/utils/isNotNull"

import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { type OfficeLocation, OfficeLocationModel, type OfficeLocationSnapshot } from "./OfficeLocationModel"
import type { OfficeReferences } from "./OfficeReferencesModel"

/** How many offices are stored at once before the screen gets its turn. */
const SLICE_SIZE = 250

export type OfficePlace = SnapshotOut<typeof OfficeLocationModel>

const isKnown = (held: OfficePlace | undefined, { filtered, ...office }: OfficeLocationSnapshot) =>
  held !== undefined && compareStructural(held, { ...office, filtered: held.filtered || filtered })

export const OfficeLocationStoreModel = types
  .model("OfficeLocationStore", { officeLocations: types.map(OfficeLocationModel) })
  .volatile(() => ({
    /** Tells maps to look again, once for all that has come together. */
    loadCount: 0,
  }))
  .views((self) => ({
    /** Those that the store lacks are left out. */
    officesOf(references: OfficeReferences): OfficeLocation[] {
      return Object.keys(references)
        .map((key) => self.officeLocations.get(key))
        .filter(isNotNull)
    },
    officeAmong(references: OfficeReferences | null, key: string): OfficeLocation | null {
      return references && key in references ? (self.officeLocations.get(key) ?? null) : null
    },
    /** What a map shows of offices. It reads no models, which take their time to make by the thousand. */
    placesOf(references?: OfficeReferences | null): OfficePlace[] {
      void self.loadCount
      const places = untracked(() => getSnapshot(self.officeLocations))
      return Object.keys(references ?? {})
        .map((key) => places[key])
        .filter(isNotNull)
    },
  }))
  .actions((self) => ({
    storeSlice(snapshots: OfficeLocationSnapshot[]): void {
      snapshots.forEach((snapshot) => addToMap(self.officeLocations, snapshot))
    },
    endLoad(): void {
      self.loadCount += 1
    },
  }))
  .actions((self) => {
    /** Most come again as they are, and needn't become models to learn that. */
    const withoutKnown = (snapshots: OfficeLocationSnapshot[]) => {
      const places = getSnapshot(self.officeLocations)
      return snapshots.filter((snapshot) => !isKnown(places[snapshot.key], snapshot))
    }
    return {
      addOfficeLocations(snapshots: OfficeLocationSnapshot[]): void {
        self.storeSlice(withoutKnown(snapshots))
        self.endLoad()
      },
      /** For lists that may bring thousands, which would hold up the screen for seconds on a cheap phone. */
      addOfficeLocationsInSlices: asyncAction(self, function* (snapshots: OfficeLocationSnapshot[]): Flow {
        const news = withoutKnown(snapshots)
        const isLong = news.length > SLICE_SIZE
        for (let start = 0; start < news.length; start += SLICE_SIZE) {
          if (isLong) yield delay(0)
          self.storeSlice(news.slice(start, start + SLICE_SIZE))
        }
        self.endLoad()
        // What refers to them is stored next, and takes its own time.
        if (isLong) yield delay(0)
      }),
    }
  })
