/** The names of the ticked boxes. */
export const getTrueKeys = (record: Record<string, unknown>) =>
  Object.keys(record).filter((key) => record[key])
