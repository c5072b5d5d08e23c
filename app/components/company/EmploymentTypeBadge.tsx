/*
 * Shows an employment type as a badge, with the label and colours that its specs give.
 */
import { Badge, type BadgeProps } from "@/components/badge/Badge"
import type { EmploymentType } from "@/services/api/career-filter/employmentTypes"
import { getEmploymentTypeSpecs } from "./getEmploymentTypeSpecs"

type Props = BadgeProps & { employmentType: EmploymentType }

export const EmploymentTypeBadge = ({ employmentType, ...rest }: Props) => {
  // These are passed before rest, so a caller's own label or colours would win.
  const { labelTx, labelColor, backgroundColor } = getEmploymentTypeSpecs(employmentType)
  return (
    <Badge
      labelTx={labelTx}
      labelColorOverride={labelColor}
      backgroundColorOverride={backgroundColor}
      {...rest}
    />
  )
}
