import { NoDataView } from "@/components/ComponentsIndex"
import type { useDepartment } from "@/hooks/data/DataHooksIndex"

type MissingDepartmentProps = Pick<ReturnType<typeof useDepartment>, "getDepartment" | "getDepartmentStatus">

/** Stands in for what belongs to a department that hasn't come yet, or can't be loaded. */
export const MissingDepartment = ({ getDepartment, getDepartmentStatus }: MissingDepartmentProps) => (
  <NoDataView
    status={getDepartmentStatus}
    icon="ticket"
    tx="department.placeholder"
    refresher={() => void getDepartment()}
  />
)
