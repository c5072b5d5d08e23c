/** The selected place comes first, whether or not it is one of the job's. */
export const orderLocations = <Location extends { key: string }>(
  locations: readonly Location[] | null,
  selected?: Location | null,
): readonly Location[] => {
  if (!locations || !selected) return locations ?? []
  return [selected, ...locations.filter(({ key }) => key !== selected.key)]
}
