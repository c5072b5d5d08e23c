import { type RefObject, useEffect } from "react"
import type { View } from "react-native"
import { type SharedValue, useDerivedValue, useSharedValue } from "react-native-reanimated"
import { COVER_IMG_HEADER_HEIGHT_WITH_PADDING } from "./coverImageLayout"
import type { FadeRange } from "./getCoverGeometry"

export type MeasurableRef = RefObject<Pick<View, "measure"> | null>

type Place = { top: number; height: number }

const measure = (ref: MeasurableRef | undefined) =>
  new Promise<Place | undefined>((resolve) => {
    if (!ref?.current) return resolve(undefined)
    ref.current.measure((_x, _y, _width, height, _pageX, top) => resolve({ top, height }))
  })

type Options = {
  headerRef: MeasurableRef
  /** The text in the content that the bar repeats. */
  textRef: MeasurableRef | undefined
  defaultRange: FadeRange
  scrollProgress: SharedValue<number>
}

/** The scroll offsets between which a text of the content slides under the bar. */
export const useFadeRange = ({ headerRef, textRef, defaultRange, scrollProgress }: Options) => {
  const measuredRange = useSharedValue<FadeRange | null>(null)

  useEffect(() => {
    let isCurrent = true
    const frame = requestAnimationFrame(async () => {
      const [header, text] = await Promise.all([measure(headerRef), measure(textRef)])
      if (!isCurrent || !header || !text?.height) return
      // The screen may still be sliding in, and the content may have been scrolled before.
      const start = text.top - header.top + scrollProgress.get() - COVER_IMG_HEADER_HEIGHT_WITH_PADDING
      measuredRange.set([start, start + text.height])
    })
    return () => {
      isCurrent = false
      cancelAnimationFrame(frame)
    }
  }, [headerRef, textRef, scrollProgress, measuredRange])

  return useDerivedValue(() => measuredRange.value ?? defaultRange, [defaultRange])
}
