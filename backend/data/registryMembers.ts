/** What the outside registries know. Ada's personal number is 010412-2387 in all of them. */
type RegistryMember = { membershipTypeKey: string; personalNumber: string; memberNumber: number }

const registryMembers: RegistryMember[] = [
  { membershipTypeKey: "engineers-union", personalNumber: "0104122387", memberNumber: 88 },
  { membershipTypeKey: "talmu-union", personalNumber: "0104122387", memberNumber: 120413 },
  { membershipTypeKey: "norrsken-union", personalNumber: "0104122387", memberNumber: 7341 },
]

/** 20010412-2387, 010412-2387 and 0104122387 are one person. */
export const registryMember = (membershipTypeKey: string, personalNumber: string) =>
  registryMembers.find(
    (member) =>
      member.membershipTypeKey === membershipTypeKey &&
      member.personalNumber === personalNumber.replace(/\W/g, "").slice(-10),
  )
