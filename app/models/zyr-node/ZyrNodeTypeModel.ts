/*
 * The closed set of types; any other string fails the type check.
 */
import { types } from "mobx-state-tree"

export const ZyrNodeTypeModel = types.enumeration("ZyrNodeType", [
  "country",
  "root",
  "school",
  "section",
  "union",
])

export type ZyrNodeType = typeof ZyrNodeTypeModel.Type
