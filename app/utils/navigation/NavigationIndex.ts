export { navigationRef } from "./navigationRef"
export * from "./useNavigationEvents"
