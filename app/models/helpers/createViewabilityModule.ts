import { type IAnyModelType, type Instance, types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"
import type { RecordImpressionParams } from "@/utils/logger/LoggerIndex"

import { openReference } from "./openReference"

type Recordable = { recordImpression: (fields: RecordImpressionParams) => void }

/** The entities of one list that are on screen, so that a return to the list can record them again. */
export const createViewabilityModule = <Model extends IAnyModelType>(name: string, model: Model) =>
  types
    .model(name, {
      context: types.string,
      /** The list itself is on screen. */
      isViewable: false,
      references: types.array(openReference(model)),
    })
    .views((self) => ({
      get viewableItems(): Instance<Model>[] {
        return self.references.filter(isNotNull)
      },
    }))
    .actions((self) => ({
      setIsViewable(isViewable: boolean) {
        self.isViewable = isViewable
      },
      setViewableItems(keys: readonly string[]) {
        self.references.replace(keys as unknown as Instance<Model>[])
      },
      recordImpressions() {
        if (!self.isViewable) return
        const { context, viewableItems } = self
        viewableItems.forEach((item: Recordable) => item.recordImpression({ element: "crd", context }))
      },
    }))
