/*
 * Gives a list one handler for two kinds of rows, its own items and the company ads among them.
 * Rows that have just come into view are recorded at once. The keys of all that is in view then go
 * to two modules, one in the items' store and one in the ads' store, and these record them again
 * at a return to the screen.
 */
import { useRoute } from "@react-navigation/native"

import { isCompanyAd } from "@/models/ModelsIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

import { useSetViewableBoosters } from "./useSetViewableBoosters"
import { useViewabilityHandler } from "./useViewabilityHandler"
import { useViewabilityModule, type ViewabilityStore } from "./useViewabilityModule"

type Recordable = {
  key: string
  recordImpression: (record: { element: "crd"; context: string | null }) => void
}

type Options<Item, Module> = {
  store: ViewabilityStore<Module>
  isItem: (row: unknown) => row is Item
  setViewable: (module: Module, keys: readonly string[]) => void
  /** Begins the key of a list that has none of its own. */
  keyPrefix: string
  contextPart?: string
  /**
   * When given, it names the modules of both stores; otherwise the items' key is the prefix with
   * the route's key, and the ads' key is the route's alone.
   */
  moduleKey?: string
  focusConditions?: unknown[]
}

/** Records the items of a list, and the company ads between them, when they come into view and at each return. */
export const useBoostedListRecorder = <
  Item extends Recordable,
  Module extends { recordImpressions: () => void },
>({
  store,
  isItem,
  setViewable,
  keyPrefix,
  contextPart,
  moduleKey,
  focusConditions,
}: Options<Item, Module>) => {
  const context = useRecordContext(contextPart)
  const route = useRoute()
  const getModule = useViewabilityModule(store, {
    context,
    listKey: moduleKey ?? `${keyPrefix}_${route.key}`,
    focusConditions,
  })
  const { setViewableBoosters, boosterViewabilityModule } = useSetViewableBoosters(
    context,
    moduleKey,
    focusConditions,
  )

  const recorder = useViewabilityHandler(({ changed, viewableItems }) => {
    for (const { item, isViewable } of changed) {
      if (!isViewable) continue
      if (isItem(item) || isCompanyAd(item)) item.recordImpression({ element: "crd", context })
    }
    // Taken from all rows in view, not from the changed ones, because a return has to record those
    // that stayed as well.
    const items = viewableItems.map(({ item }) => item)
    const module = getModule()
    if (module)
      setViewable(
        module,
        items.filter(isItem).map(({ key }) => key),
      )
    setViewableBoosters(items.filter(isCompanyAd).map(({ key }) => key))
  })

  return { recorder, viewabilityModule: getModule(), boosterViewabilityModule }
}
