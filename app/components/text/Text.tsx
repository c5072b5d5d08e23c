import { forwardRef, useMemo } from "react"
import { translate } from "@/i18n/I18nIndex"
import { Announcement } from "./Announcement"
import { FittedText } from "./FittedText"
import { getLineLimit } from "./getLineLimit"
import type { TextContent } from "./textContent"
import { ThemedText, type ThemedTextProps } from "./ThemedText"

export type TextProps = ThemedTextProps & TextContent & { flex?: number }

const getContent = ({ tx, txOptions, text, children }: TextProps) =>
  tx ? translate(tx, txOptions) : (text ?? children)

/** Android clips and crops letters that are spaced out in a text with a line limit. */
const getLetterSpacing = ({ numberOfLines, letterSpacing }: TextProps) =>
  numberOfLines ? { letterSpacing: letterSpacing ?? 0 } : {}

export const Text = forwardRef<unknown, TextProps>((props, ref) => {
  const { tx, txOptions, text, children, flex, style, ...rest } = props
  // A new style would have the theme's properties worked out anew, in each row that a list reuses.
  const textStyle = useMemo(
    () => [flex !== undefined && { flex, minWidth: 0 }, { includeFontPadding: false }, style],
    [flex, style],
  )
  const Base = rest.adjustsFontSizeToFit ? FittedText : ThemedText
  const content = getContent(props)
  const drawn = (
    <Base
      ref={ref}
      {...rest}
      {...getLetterSpacing(props)}
      numberOfLines={getLineLimit(props)}
      style={textStyle}
    >
      {content}
    </Base>
  )
  const isAlert = rest.role === "alert" || rest.role === "status"
  const isLive = rest["aria-live"] === "polite" || rest["aria-live"] === "assertive"
  if ((!isAlert && !isLive) || typeof content !== "string") return drawn
  return (
    <>
      {drawn}
      <Announcement text={content} onlyChanges={!isAlert} />
    </>
  )
})
Text.displayName = "Text"
