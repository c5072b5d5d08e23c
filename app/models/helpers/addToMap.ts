import { getChildType, type IStateTreeNode } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

import { checkType } from "./checkType"

type EntityMap<Snapshot> = IStateTreeNode & {
  get(key: string): { setSelf(snapshot: Snapshot): void } | undefined
  set(key: string, snapshot: Snapshot): unknown
}

/**
 * Takes a record into a store's map: an entity that is held merges it by its `setSelf`, any other is added. A
 * record that the model can't hold is reported and left out, so that it doesn't cost the others.
 */
export const addToMap = <Snapshot extends { key: string }>(
  map: EntityMap<Snapshot>,
  snapshot: NoInfer<Snapshot>,
) => {
  try {
    checkType(getChildType(map), snapshot)
    const held = map.get(snapshot.key)
    if (held) held.setSelf(snapshot)
    // Unlike `put`, this makes no model before somebody reads it: most of a long list is never shown.
    else map.set(snapshot.key, snapshot)
  } catch (error) {
    logger.error(error)
  }
}
