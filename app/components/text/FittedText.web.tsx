import { forwardRef, useEffect, useImperativeHandle, useRef } from "react"
import { ThemedText, type ThemedTextProps } from "./ThemedText"

const STEP = 0.05

const isCut = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: HTMLElement) =>
  scrollWidth > clientWidth || scrollHeight > clientHeight

/** Sets the largest size at which the text finds room, from its own size down to the least scale. */
const fit = (element: HTMLElement, fontSize: number, minimumScale: number) => {
  let scale = 1
  // A broken word would pass for one that fits.
  element.style.overflowWrap = "normal"
  element.style.fontSize = `${fontSize}px`
  while (isCut(element) && scale > minimumScale) {
    scale = Math.max(scale - STEP, minimumScale)
    element.style.fontSize = `${fontSize * scale}px`
  }
  element.style.overflowWrap = ""
}

/** Browsers don't shrink texts: this one does what `adjustsFontSizeToFit` does on phones. */
export const FittedText = forwardRef<unknown, ThemedTextProps>((props, ref) => {
  const { adjustsFontSizeToFit, minimumFontScale = 0.5, ...rest } = props
  const text = useRef<HTMLElement>(null)
  /** The element's own inline size, and the one that stands in its place. */
  const sizes = useRef({ drawn: "", fitted: "" })
  useImperativeHandle(ref, () => text.current)

  useEffect(() => {
    const element = text.current
    if (!element) return
    const { style } = element
    if (style.fontSize === sizes.current.fitted) style.fontSize = sizes.current.drawn
    sizes.current.drawn = style.fontSize
    const fontSize = parseFloat(getComputedStyle(element).fontSize)

    const observer = new ResizeObserver(() => {
      fit(element, fontSize, minimumFontScale)
      sizes.current.fitted = style.fontSize
    })
    observer.observe(element)
    return () => observer.disconnect()
  })

  return <ThemedText ref={text} {...rest} />
})
FittedText.displayName = "FittedText"
