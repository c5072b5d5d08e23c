import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"
import { ZYR_NODE_TYPES, type ZyrNodeType } from "../zyr-node/zyrNodeTypes"

type DepartmentBaseDto = {
  departmentKey: string
  name: string
  logo?: ImageDto | null
  followerCount: number
  isFollowing: boolean
}

type PartialDepartmentDtoV1 = { orgNodeKey: string; orgNodeName: string; orgNodeType: ZyrNodeType }

type PartialDepartmentDtoV2 = { orgNode: { orgNodeKey: string; name: string; type: ZyrNodeType } }

/** A department as lists have it. Its node comes in a record of its own, or in the older flat form. */
export type PartialDepartmentDto = DepartmentBaseDto & (PartialDepartmentDtoV1 | PartialDepartmentDtoV2)

const isPartialDepartmentDtoV2 = (
  dto: PartialDepartmentDto,
): dto is DepartmentBaseDto & PartialDepartmentDtoV2 => "orgNode" in dto && Boolean(dto.orgNode)

const placeMapper = (dto: PartialDepartmentDto) =>
  isPartialDepartmentDtoV2(dto)
    ? dto.orgNode
    : { orgNodeKey: dto.orgNodeKey, name: dto.orgNodeName, type: dto.orgNodeType }

/** A department is of use also where its place can't be read. */
export const partialDepartmentMapper = (dto: PartialDepartmentDto) => {
  const { orgNodeKey, name, type } = placeMapper(dto)
  return {
    key: dto.departmentKey,
    followerCount: dto.followerCount,
    following: dto.isFollowing,
    logo: imageSourceMapper(dto.logo),
    name: dto.name,
    zyrNodeKey: orgNodeKey ?? "",
    zyrNodeName: name ?? "",
    zyrNodeType: ZYR_NODE_TYPES.find((known) => known === type) ?? "section",
  }
}
