import { useNavigation } from "@react-navigation/native"
import { useEffect } from "react"

/** Allows or forbids to swipe the screen away, and with it the stack that it is in. */
export const useSwipeBack = (gestureEnabled: boolean) => {
  const navigation = useNavigation()

  useEffect(() => {
    const stack = navigation.getParent()
    navigation.setOptions({ gestureEnabled })
    stack?.setOptions({ gestureEnabled })
    // The stack goes on with its screens before.
    return () => stack?.setOptions({ gestureEnabled: true })
  }, [navigation, gestureEnabled])
}
