import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"
import type { ZyrNodeType } from "../zyr-node/zyrNodeMapper"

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
    ? { zyrNodeKey: dto.orgNode.orgNodeKey, zyrNodeName: dto.orgNode.name, zyrNodeType: dto.orgNode.type }
    : { zyrNodeKey: dto.orgNodeKey, zyrNodeName: dto.orgNodeName, zyrNodeType: dto.orgNodeType }

export const partialDepartmentMapper = (dto: PartialDepartmentDto) => ({
  key: dto.departmentKey,
  followerCount: dto.followerCount,
  following: dto.isFollowing,
  logo: imageSourceMapper(dto.logo),
  name: dto.name,
  ...placeMapper(dto),
})
