/** The names of the ticked boxes. */
export const getTrueKeys = <Key extends string>(record: Record<Key, unknown>) =>
  (Object.keys(record) as Key[]).filter((key) => record[key])
