import type { IAnyType } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

import { checkType } from "./checkType"

/** The items of a list from outside that a type can take in, so that one bad item doesn't cost the others. */
export const fittingItems = <Item>(type: IAnyType, items: readonly Item[]): Item[] =>
  items.filter((item) => {
    try {
      checkType(type, item)
      return true
    } catch (error) {
      logger.error(error)
      return false
    }
  })
