import { NavigationContext } from "@react-navigation/native"
import { useContext, useEffect, useState } from "react"

/** Longer than people take to see that something else lies beneath their finger now. */
const SETTLING_TIME = 700

/**
 * Whether a destructive button has only just come into view, by itself or with its screen: a press that comes so soon
 * was meant for what stood there before.
 */
export const useStrayPressGuard = (isDestructive: boolean) => {
  const navigation = useContext(NavigationContext)
  const [isSettled, setIsSettled] = useState(false)

  useEffect(() => {
    if (!isDestructive) return
    let timer: ReturnType<typeof setTimeout>
    const settle = () => {
      clearTimeout(timer)
      setIsSettled(false)
      timer = setTimeout(() => setIsSettled(true), SETTLING_TIME)
    }
    settle()
    const stopListening = navigation?.addListener("focus", settle)
    return () => {
      clearTimeout(timer)
      stopListening?.()
    }
  }, [isDestructive, navigation])

  return isDestructive && !isSettled
}
