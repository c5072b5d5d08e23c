import { useDepartment } from "./useDepartment"
import { usePostList } from "./usePostList"

/** No list while the department itself is missing. */
export const useDepartmentPosts = (departmentKey: string) => {
  const { department, ...loading } = useDepartment(departmentKey)
  return { ...loading, list: usePostList(department) }
}
