import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"
import { hasNodeKey } from "../zyr-node/hasNodeKey"
import { readableZyrNodeMapper, type ZyrNodeDto } from "../zyr-node/zyrNodeMapper"
import type { ZyrNodeType } from "../zyr-node/zyrNodeTypes"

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

/** The node that the department belongs to. Servers may leave out any of it, or send what the app doesn't know. */
export const departmentPlace = (dto: PartialDepartmentDto): ZyrNodeDto =>
  isPartialDepartmentDtoV2(dto)
    ? dto.orgNode
    : { orgNodeKey: dto.orgNodeKey, name: dto.orgNodeName, type: dto.orgNodeType }

/** What can't be read of the place is left out: the department is of use without it, and may be known with it. */
export const partialDepartmentMapper = (dto: PartialDepartmentDto) => {
  const place = departmentPlace(dto)
  const { name, type } = readableZyrNodeMapper(place)
  return {
    key: dto.departmentKey,
    followerCount: dto.followerCount,
    following: dto.isFollowing,
    logo: imageSourceMapper(dto.logo),
    name: dto.name,
    zyrNodeKey: hasNodeKey(place) ? place.orgNodeKey : undefined,
    zyrNodeName: name,
    zyrNodeType: type,
  }
}
