import { optionalMapper } from "../optionalMapper"

const ROOT_NODE_KEY = "ROOT_NODE"

export type ZyrNodeType = "root" | "country" | "school" | "union" | "section"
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
  const segmentationType = dto.segmentationType ?? dto.segmentation
  if (segmentationType !== "semester" && segmentationType !== "year") {
    throw new Error("A node's configuration needs a segmentation type")
  }
  return { careerEnabled: Boolean(dto.careerEnabled), segmentationType }
})

const metadataMapper = ({ attachedDepartmentCount, orgNodeChildCount, orgNodeChildType }: ZyrNodeDto) =>
  typeof attachedDepartmentCount === "number" && typeof orgNodeChildCount === "number"
    ? {
        attachedDepartmentCount,
        zyrNodeChildCount: orgNodeChildCount,
        zyrNodeChildType: orgNodeChildType ?? null,
      }
    : undefined

export const zyrNodeMapper =
  (defaultParentKey: string = ROOT_NODE_KEY) =>
  (dto: ZyrNodeDto) => ({
    key: dto.orgNodeKey,
    name: dto.name,
    type: dto.type,
    __unsafeParent: dto.parentKey ?? defaultParentKey,
    config: zyrNodeConfigMapper(dto.config) ?? undefined,
    metadata: metadataMapper(dto),
  })
