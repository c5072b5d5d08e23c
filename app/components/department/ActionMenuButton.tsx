/*
 * Opens a menu of what can be done with a department. The actions come from useDepartmentActions,
 * which also records their use under the names given here.
 */
import { observer } from "mobx-react-lite"
import { IconButton } from "@/components/button/IconButton"
import { useMenu } from "@/components/menu/useMenu"
import type { Department } from "@/models/department/DepartmentModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { useDepartmentActions } from "./useDepartmentActions"

/**
 * These names belong to the card, which keeps its records apart from those of other places with
 * the same actions.
 */
const recordNames = {
  edit: "go_to_edit_department__card",
  website: "visit_department_website__card",
  email: "visit_department_mailto__card",
}

export const ActionMenuButton = observer(({ department }: { department: Department }) => {
  const openMenu = useMenu({ items: useDepartmentActions(department, recordNames) })
  return (
    <IconButton
      name="ellipsis-vertical"
      onPress={() => {
        // The record is of the menu being opened, whether or not an action follows.
        openMenu()
        logger.recordUserAction("open_department_card_menu", department.key, department.loggerMeta)
      }}
    />
  )
})
