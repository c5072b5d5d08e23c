/*
 * Fills the header's action menu with the actions of the screen's department.
 */
import { observer } from "mobx-react-lite"
import { CoverImageHeaderActions } from "@/components/ComponentsIndex"
import { useDepartmentActions } from "@/components/department/useDepartmentActions"
import { useScreenDepartment } from "@/modules/ModulesIndex"

/**
 * Passed to useDepartmentActions beside the department, one name for each of three actions.
 */
const recordNames = {
  edit: "go_to_edit_department__department_detail",
  website: "visit_department_website",
  email: "visit_department_mailto",
}

export const DepartmentDetailScreenActions = observer(() => (
  <CoverImageHeaderActions actions={{ items: useDepartmentActions(useScreenDepartment(), recordNames) }} />
))
