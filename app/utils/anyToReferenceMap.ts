import { isNotNull } from "./isNotNull"

/** The keys that the items hold in a field, in the form that a store's map of references takes. Gaps are left out. */
export const anyToReferenceMap = <Field extends string>(
  items: readonly (Record<Field, string> | null)[],
  field: Field,
): Record<string, string> =>
  Object.fromEntries(items.filter(isNotNull).map((item) => [item[field], item[field]]))
