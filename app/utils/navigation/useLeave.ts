import { StackActions, useNavigation, useRoute } from "@react-navigation/native"

/** Gives a function that closes the screen around it, be it covered by now, and no other if it has gone already. */
export const useLeave = () => {
  const navigation = useNavigation()
  const { key } = useRoute()
  return () => {
    const state = navigation.getState()
    if (!state?.routes.some((route) => route.key === key)) return
    navigation.dispatch({ ...StackActions.pop(), source: key, target: state.key })
  }
}
