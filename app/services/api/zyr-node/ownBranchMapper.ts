import { zyrNodeBranchMapper } from "./zyrNodeBranchMapper"
import type { ZyrNodeDto } from "./zyrNodeMapper"

/** The branch of whatever belongs to a place. That place is part of it, also where the list lacks it. */
export const ownBranchMapper = (
  branch: readonly (ZyrNodeDto | null)[],
  place: Pick<ZyrNodeDto, "orgNodeKey"> & Partial<ZyrNodeDto>,
) => {
  const hasPlace = branch.some((node) => node?.orgNodeKey === place.orgNodeKey)
  return zyrNodeBranchMapper(hasPlace ? branch : [...branch, place as ZyrNodeDto], place.orgNodeKey)
}
