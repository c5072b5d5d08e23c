import { useDepartment } from "./useDepartment"
import { usePostList } from "./usePostList"

/** Nothing while the department itself is missing. */
export const useDepartmentPosts = (departmentKey: string) =>
  usePostList(useDepartment(departmentKey).department)
