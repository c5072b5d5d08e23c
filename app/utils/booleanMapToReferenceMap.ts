import { getTrueKeys } from "./getTrueKeys"
import { stringsToReferenceMap } from "./stringsToReferenceMap"

/** The ticked keys in the form that a store's map of references takes. */
export const booleanMapToReferenceMap = (ticked: Record<string, boolean>) =>
  stringsToReferenceMap(getTrueKeys(ticked))
