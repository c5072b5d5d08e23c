/*
 * Turns a node record from the server into the app's node, in a lenient and a strict form. The
 * lenient one leaves undefined what it can't read of name and type. The strict one builds on it
 * and throws when either is missing.
 */
import { optionalMapper } from "../optionalMapper"
import { requiredText } from "../requiredText"
import { ZYR_NODE_TYPES, type ZyrNodeType } from "./zyrNodeTypes"

/**
 * The parent of a node whose record names none, unless the caller gives another.
 */
const ROOT_NODE_KEY = "ROOT_NODE"

type Segmentation = "semester" | "year"

type ZyrNodeConfigDto = {
  careerEnabled: boolean
  segmentationType?: Segmentation | null
  /** The older name of `segmentationType`. */
  segmentation?: Segmentation
}

export type ZyrNodeDto = {
  orgNodeKey: string
  name: string
  type: ZyrNodeType
  parentKey?: string | null
  config?: ZyrNodeConfigDto | null
  attachedDepartmentCount?: number | null
  orgNodeChildCount?: number | null
  orgNodeChildType?: ZyrNodeType | null
}

export const zyrNodeConfigMapper = optionalMapper((dto: ZyrNodeConfigDto) => {
  // Null falls through to the older field: null and "year" give "year".
  const segmentationType = dto.segmentationType ?? dto.segmentation
  if (segmentationType !== "semester" && segmentationType !== "year") {
    throw new Error("A node's configuration needs a segmentation type")
  }
  return { careerEnabled: Boolean(dto.careerEnabled), segmentationType }
})

/**
 * Both counts must be numbers, and 0 is one. Otherwise there is no metadata at all, while an
 * unknown child type only becomes null.
 */
const metadataMapper = ({ attachedDepartmentCount, orgNodeChildCount, orgNodeChildType }: ZyrNodeDto) =>
  typeof attachedDepartmentCount === "number" && typeof orgNodeChildCount === "number"
    ? {
        attachedDepartmentCount,
        zyrNodeChildCount: orgNodeChildCount,
        zyrNodeChildType: ZYR_NODE_TYPES.find((type) => type === orgNodeChildType) ?? null,
      }
    : undefined

/** What can be read of a node. A damaged record may lack its name or type. */
export const readableZyrNodeMapper = (dto: ZyrNodeDto, defaultParentKey = ROOT_NODE_KEY) => ({
  key: dto.orgNodeKey,
  name: typeof dto.name === "string" && dto.name ? dto.name : undefined,
  type: ZYR_NODE_TYPES.find((type) => type === dto.type),
  __unsafeParent: dto.parentKey ?? defaultParentKey,
  config: zyrNodeConfigMapper(dto.config) ?? undefined,
  metadata: metadataMapper(dto),
})

/** For lists, which leave out a record without a name or with a type that only newer versions know. */
export const zyrNodeMapper = (defaultParentKey?: string) => (dto: ZyrNodeDto) => {
  // An undefined `defaultParentKey` lets the callee's own default step in.
  const { type, ...node } = readableZyrNodeMapper(dto, defaultParentKey)
  if (!type) throw new Error(`Unknown type of node "${dto.type}"`)
  // The type is put back after the check, so callers get it without undefined.
  return { ...node, type, name: requiredText(dto.name, "name") }
}
