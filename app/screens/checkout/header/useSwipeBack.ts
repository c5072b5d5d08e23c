import { useNavigation } from "@react-navigation/native"
import { useEffect } from "react"

/** Allows or forbids to swipe the screen away, and with it the whole checkout. */
export const useSwipeBack = (gestureEnabled: boolean) => {
  const navigation = useNavigation()

  useEffect(() => {
    navigation.setOptions({ gestureEnabled })
    navigation.getParent()?.setOptions({ gestureEnabled })
  }, [navigation, gestureEnabled])
}
