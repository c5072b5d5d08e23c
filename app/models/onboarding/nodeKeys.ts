/** Schools whose students sign up with an address of the school. */
export const { GUARDED_SCHOOL_KEYS } = __ENV__

/** For people who aren't students. Choosing one ends the way down the tree. */
export const { NON_STUDENT_ZYR_NODE_KEYS } = __ENV__

/** The places in the list of chosen nodes. */
export const OrgNodeStep = { Country: 0, School: 1, AfterSchool: 2 } as const
