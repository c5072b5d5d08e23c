/*
 * Draws the animation as SVG with lottie-web, whose code is imported only once a component has
 * mounted. An effect starts the player inside the view, and its cleanup destroys it when the
 * animation or resize mode changes or the component goes.
 */
import { useEffect, useRef } from "react"
import { View } from "react-native"
import { logger } from "@/utils/logger/LoggerIndex"
import type { VectorAnimation as VectorAnimationType } from "./contract"

const aspectRatios = { contain: "xMidYMid meet", cover: "xMidYMid slice" }

export const VectorAnimation: VectorAnimationType = ({ animation, resizeMode = "contain", style }) => {
  const containerRef = useRef<View>(null)

  useEffect(() => {
    let isGone = false
    let stop = () => {}
    const play = async () => {
      const { default: player } = await import("lottie-web/build/player/lottie_light")
      // The import may end after the cleanup has run; without this an animation would start that
      // nothing destroys.
      if (isGone) return
      const item = player.loadAnimation({
        container: containerRef.current as unknown as Element,
        animationData: animation,
        renderer: "svg",
        autoplay: true,
        loop: false,
        rendererSettings: { preserveAspectRatio: aspectRatios[resizeMode] },
      })
      stop = () => item.destroy()
    }
    play().catch(logger.error)
    return () => {
      isGone = true
      stop()
    }
  }, [animation, resizeMode])

  return <View ref={containerRef} aria-hidden pointerEvents="none" style={style} />
}
