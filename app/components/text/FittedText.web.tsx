import { forwardRef, useEffect, useImperativeHandle, useRef } from "react"
import { ThemedText, type ThemedTextProps } from "./ThemedText"

const STEP = 0.05

const isCut = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: HTMLElement) =>
  scrollWidth > clientWidth || scrollHeight > clientHeight

/** Sets the largest size at which the text finds room, from its own size down to the least scale. */
const shrink = (element: HTMLElement, minimumScale: number) => {
  const fontSize = parseFloat(getComputedStyle(element).fontSize)
  let scale = 1
  while (isCut(element) && scale > minimumScale) {
    scale = Math.max(scale - STEP, minimumScale)
    element.style.fontSize = `${fontSize * scale}px`
  }
}

/** Browsers don't shrink texts: this one does what `adjustsFontSizeToFit` does on phones. */
export const FittedText = forwardRef<unknown, ThemedTextProps>((props, ref) => {
  const { adjustsFontSizeToFit, minimumFontScale = 0.5, ...rest } = props
  const text = useRef<HTMLElement>(null)
  /** The element's own inline size, and the one that stands in its place. */
  const sizes = useRef({ drawn: "", fitted: "" })
  useImperativeHandle(ref, () => text.current)
  const canWrap = rest.numberOfLines !== 1

  useEffect(() => {
    const element = text.current
    if (!element) return
    const { style } = element

    // Each change of the style has the page laid out anew: a line that fits, as most do, gets none.
    const observer = new ResizeObserver(() => {
      if (style.fontSize === sizes.current.fitted) style.fontSize = sizes.current.drawn
      sizes.current.drawn = style.fontSize
      // A broken word would pass for one that fits.
      if (canWrap) style.overflowWrap = "normal"
      shrink(element, minimumFontScale)
      if (canWrap) style.overflowWrap = ""
      sizes.current.fitted = style.fontSize
    })
    observer.observe(element)
    return () => observer.disconnect()
  })

  return <ThemedText ref={text} {...rest} />
})
FittedText.displayName = "FittedText"
