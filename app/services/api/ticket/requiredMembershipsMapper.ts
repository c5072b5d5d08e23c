/**
 * Reduces required memberships to plain keys in their given order; listedCount equals the number
 * of keys, repeats included.
 */
export type RequiredMembershipsDto = {
  combinationType: "all" | "any"
  membershipTypes: { membershipTypeKey: string }[]
}

export const requiredMembershipsMapper = ({ combinationType, membershipTypes }: RequiredMembershipsDto) => ({
  combinationType,
  membershipTypes: membershipTypes.map(({ membershipTypeKey }) => membershipTypeKey),
  listedCount: membershipTypes.length,
})
