import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake"
import { useEffect, useId } from "react"

const ignore = () => {}

/** Keeps the screen from switching off by itself, with which phones also stop the app. */
export const useKeepAwake = (isNeeded: boolean) => {
  const tag = useId()

  useEffect(() => {
    if (!isNeeded) return
    activateKeepAwakeAsync(tag).catch(ignore)
    return () => void deactivateKeepAwake(tag).catch(ignore)
  }, [isNeeded, tag])
}
