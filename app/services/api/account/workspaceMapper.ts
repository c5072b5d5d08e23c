/*
 * Maps the workspaces of an account, which the `type` field tells apart. A student's workspace is
 * rebuilt field by field, with semester and study level brought into the values that the app
 * knows; the others pass nearly unchanged. The student's `orgNodeBranch` isn't carried over here,
 * so whoever needs the branch must read it from the dto.
 */
import { nullableDateMapper } from "../nullableDateMapper"
import type { ZyrNodeDto } from "../zyr-node/zyrNodeMapper"

type ServerDate = string | number

export type StudentAppWorkspaceDto = {
  type: "student"
  foodPreferences: string | null
  orgNodeKey: string
  orgNodeBranch: (ZyrNodeDto | null)[] | null
  semester: number | string
  studyLevel: string
  subjectAreaKeys: string[] | null
  verifiedStudentUntil: ServerDate | null
}

type Role = "admin" | "member"

export type WorkspaceDto =
  | StudentAppWorkspaceDto
  | { type: "department"; departmentKey: string; role: Role; lastUsedAt: ServerDate }
  | { type: "company"; companyKey: string; role: Role; lastUsedAt: ServerDate }
  | { type: "admin"; role: "admin" }

export const isStudentAppWorkspaceDto = (dto: WorkspaceDto | null): dto is StudentAppWorkspaceDto =>
  dto?.type === "student"

/**
 * The server has two names for some levels, and both lead to one: "bachelor_of_science" becomes
 * "bachelor". `Object.hasOwn` keeps a level such as "toString" from finding an inherited property;
 * an unknown level gives null.
 */
const studyLevels = {
  associate_degree: "associate_degree",
  bachelor: "bachelor",
  bachelor_of_science: "bachelor",
  master: "master",
  master_of_science: "master",
  phd: "phd",
} as const

const studyLevelMapper = (level: string) =>
  Object.hasOwn(studyLevels, level) ? studyLevels[level as keyof typeof studyLevels] : null

/**
 * The upper end of the range: "3" gives 3 and 15 gives 12, while 0 or text that is no number gives
 * 1.
 */
const LAST_SEMESTER = 12

/** Students who take longer than the app can tell stay in its last semester, and those without one in the first. */
const semesterMapper = (semester: number | string) =>
  Math.min(Math.max(Number(semester) || 1, 1), LAST_SEMESTER)

const toTimestamp = (date: ServerDate) => new Date(date).getTime()

const studentAppWorkspaceMapper = (dto: StudentAppWorkspaceDto) => ({
  type: dto.type,
  foodPreferences: dto.foodPreferences,
  zyrNode: dto.orgNodeKey,
  semester: semesterMapper(dto.semester),
  studyLevel: studyLevelMapper(dto.studyLevel),
  subjectAreas: dto.subjectAreaKeys,
  verifiedStudentUntil: nullableDateMapper(dto.verifiedStudentUntil),
})

/** Throws for a role that this version of the app doesn't know. */
export const workspaceMapper = (dto: WorkspaceDto) => {
  switch (dto.type) {
    case "student":
      return studentAppWorkspaceMapper(dto)
    case "department":
    case "company":
      // The spread keeps the department's or company's key and the role, and `lastUsedAt` must
      // follow it to replace the server's date.
      return { ...dto, lastUsedAt: toTimestamp(dto.lastUsedAt) }
    case "admin":
      return { type: dto.type, role: dto.role }
    default:
      throw new Error(`Unknown workspace type "${(dto as { type: unknown }).type}"`)
  }
}
