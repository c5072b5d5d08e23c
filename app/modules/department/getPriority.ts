import type { Department } from "@/models/ModelsIndex"

const levels: Department["zyrNodeType"][] = ["section", "union", "school", "country", "root"]

/** How near a department is to the students of its node: 0 for a section's. */
export const getPriority = ({ zyrNodeType }: Pick<Department, "zyrNodeType">) => levels.indexOf(zyrNodeType)
