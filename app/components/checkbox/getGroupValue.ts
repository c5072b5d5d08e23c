/** True and false where all boxes agree; an empty group counts as checked. */
export const getGroupValue = (group: Record<string, boolean> = {}): boolean | "partial" => {
  const [first = true, ...others] = Object.values(group)
  return others.every((value) => value === first) ? first : "partial"
}
