/*
 * Takes the suggested departments from their hook and hands them to the department feed module,
 * turning the hook's loading flag into the module's status, "pending" or "done".
 */
import { observer } from "mobx-react-lite"
import { DepartmentFeedModule } from "@/modules/department/feed-module/DepartmentFeedModule"
import { useSuggestedDepartments } from "@/modules/department/useSuggestedDepartments"

/** Departments to discover before the student types anything. */
export const DepartmentCarousel = observer(() => {
  const { departments, isLoading } = useSuggestedDepartments()
  return (
    <DepartmentFeedModule
      departments={departments}
      status={isLoading ? "pending" : "done"}
      backgroundColor="background"
    />
  )
})
