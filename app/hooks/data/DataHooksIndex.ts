/** How screens get their data: one hook an entity, all on the policy of `useData`. */
export { useActivity } from "./useActivity"
export { useCustomAuthToken } from "./useCustomAuthToken"
export { type DataOptions, useData } from "./useData"
export * from "./useDepartment"
export * from "./useDepartmentFollowers"
export { useTicketsByActivity } from "./useTicketsByActivity"
