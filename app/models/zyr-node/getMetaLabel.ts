/*
 * Joins up to two translated counts into one line, and gives an empty string when neither applies.
 */
import { translate } from "@/i18n/I18nIndex"

import type { ZyrNodeType } from "./ZyrNodeTypeModel"

type Metadata = {
  attachedDepartmentCount: number
  zyrNodeChildCount: number
  zyrNodeChildType: ZyrNodeType | null
}

/** Counts what a node holds: "3 sections, 12 departments". Countries and schools are not counted. */
export const getMetaLabel = ({ attachedDepartmentCount, zyrNodeChildCount, zyrNodeChildType }: Metadata) => {
  // A country with 4 schools and 2 departments tells only of the departments. A child type of null
  // drops the first part as well, whatever its count.
  const isCounted = zyrNodeChildType === "union" || zyrNodeChildType === "section"
  return [
    isCounted &&
      zyrNodeChildCount !== 0 &&
      translate(`campus-explorer.${zyrNodeChildType}-count`, { count: zyrNodeChildCount }),
    attachedDepartmentCount !== 0 &&
      translate("campus-explorer.department-count", { count: attachedDepartmentCount }),
  ]
    .filter(Boolean)
    .join(", ")
}
