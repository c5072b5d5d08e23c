import { StackActions, useNavigation } from "@react-navigation/native"
import { isSecondPress } from "@/platform/doublePress/isSecondPress"
import type { AnyParamList, RouteName } from "./routes"

type Parameters<Name extends RouteName> = undefined extends AnyParamList[Name]
  ? [params?: AnyParamList[Name]]
  : [params: AnyParamList[Name]]

/** Opens routes on top of the screen around it, a double press only one. Tells whether it did. */
export const usePush = () => {
  const navigation = useNavigation()
  return <Name extends RouteName>(name: Name, ...[params]: Parameters<Name>) => {
    if (isSecondPress() || !navigation.isFocused()) return false
    navigation.dispatch(StackActions.push(name, params))
    return true
  }
}
