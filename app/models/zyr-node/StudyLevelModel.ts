/*
 * Lists the study levels once, so that the enumeration and the type can't differ.
 */
import { types } from "mobx-state-tree"

export const STUDY_LEVELS = ["associate_degree", "bachelor", "master", "phd"] as const

/** Forms start with it. */
export const FIRST_STUDY_LEVEL = STUDY_LEVELS[0]

export const StudyLevelModel = types.enumeration("StudyLevel", [...STUDY_LEVELS])

export type StudyLevel = typeof StudyLevelModel.Type
