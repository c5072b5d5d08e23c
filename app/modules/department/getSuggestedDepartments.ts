import type { Department, ZyrNode } from "@/models/ModelsIndex"
import { getPriority } from "./getPriority"

const MAX_COUNT = 20

/** The departments nearest to a student that they don't follow yet, from the student's branch of the tree. */
export const getSuggestedDepartments = (
  branch: readonly Pick<ZyrNode, "unfollowedDepartmentsByName">[],
): Department[] =>
  branch
    .flatMap((node) => node.unfollowedDepartmentsByName)
    .sort((one, other) => getPriority(one) - getPriority(other))
    .slice(0, MAX_COUNT)
    .sort((one, other) => one.name.localeCompare(other.name))
