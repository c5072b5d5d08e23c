/** The outside registries whose members the student connects. */
export const EXTERNAL_MEMBERSHIP_TYPE_SOURCES = ["montania", "memlist", "unicore"] as const

/** Who keeps the member register. Memberships of "kivo" are sold and kept in the app itself. */
export const MEMBERSHIP_TYPE_SOURCES = [...EXTERNAL_MEMBERSHIP_TYPE_SOURCES, "kivo"] as const

export type ExternalMembershipTypeSource = (typeof EXTERNAL_MEMBERSHIP_TYPE_SOURCES)[number]
export type MembershipTypeSource = (typeof MEMBERSHIP_TYPE_SOURCES)[number]

/** Whether this app can show the memberships of a register yet. */
export const isSupportedSource = (source: MembershipTypeSource) => source !== "unicore" || __FLAGS__.UNICORE
