import { useNavigation } from "@react-navigation/native"
import { useEffect } from "react"

/** Allows or forbids to swipe the screen away, and with it the whole checkout. */
export const useSwipeBack = (gestureEnabled: boolean) => {
  const navigation = useNavigation()

  useEffect(() => {
    const checkout = navigation.getParent()
    navigation.setOptions({ gestureEnabled })
    checkout?.setOptions({ gestureEnabled })
    // The checkout goes on with its steps before.
    return () => checkout?.setOptions({ gestureEnabled: true })
  }, [navigation, gestureEnabled])
}
