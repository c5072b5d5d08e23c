import { StackActions, useNavigation } from "@react-navigation/native"
import { timings } from "@/theme/ThemeIndex"
import type { AnyParamList, RouteName } from "./routes"

type Parameters<Name extends RouteName> = undefined extends AnyParamList[Name]
  ? [params?: AnyParamList[Name]]
  : [params: AnyParamList[Name]]

let lastPush = 0

/** Opens routes on top of the screen around it, one for a double press: the second may land on the new screen. */
export const usePush = () => {
  const navigation = useNavigation()
  return <Name extends RouteName>(name: Name, ...[params]: Parameters<Name>) => {
    const isSecondPress = Date.now() - lastPush < timings.quick
    if (isSecondPress || !navigation.isFocused()) return
    lastPush = Date.now()
    navigation.dispatch(StackActions.push(name, params))
  }
}
