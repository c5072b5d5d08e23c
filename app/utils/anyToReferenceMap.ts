/** The keys that the items hold in a field, in the form that a store's map of references takes. */
export const anyToReferenceMap = <Field extends string>(
  items: readonly Record<Field, string>[],
  field: Field,
): Record<string, string> => Object.fromEntries(items.map((item) => [item[field], item[field]]))
