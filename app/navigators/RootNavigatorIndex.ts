export { RootNavigator } from "./root/RootNavigator"
export * from "./state/useNavigationState"
