/**
 * Adding a value here widens both the type and careerFilterMapper's check.
 */
export const WORK_MODELS = ["onsite", "hybrid", "remote"] as const

export type WorkModel = (typeof WORK_MODELS)[number]
