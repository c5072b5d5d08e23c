export type ListEntry = string | { key: string }

/** Equal texts may stand at several places. */
export const getListKey = (item: ListEntry, index: number) =>
  typeof item === "string" ? item + index : item.key
