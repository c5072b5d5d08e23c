import { useEffect } from "react"

import { useFocusEvent } from "@/utils/records/useFocusEvent"

export type ViewabilityStore<Module> = {
  setViewabilityModule: (listKey: string, context: string, isViewable?: boolean) => void
  viewabilityModuleByKey: (listKey: string) => Module | undefined
}

type Options = {
  context: string | null
  listKey: string
  /** Whether the list is on screen from the start. */
  isViewable?: boolean
  /** Each must hold for a return to the screen to count. */
  focusConditions?: unknown[]
}

/** Lets a store know what a list has on screen, and records that again at each return to the screen. */
export const useViewabilityModule = <Module extends { recordImpressions: () => void }>(
  store: ViewabilityStore<Module>,
  { context, listKey, isViewable = true, focusConditions = [] }: Options,
) => {
  useEffect(
    () => store.setViewabilityModule(listKey, context ?? "", isViewable),
    [store, listKey, context, isViewable],
  )
  // The store has the module once the list has been drawn, and may get another for the same key.
  const getModule = () => store.viewabilityModuleByKey(listKey)
  useFocusEvent(() => getModule()?.recordImpressions(), focusConditions)

  return getModule
}
