import { type ComponentProps, forwardRef } from "react"
import { createText } from "@shopify/restyle"
import { translate } from "@/i18n/I18nIndex"
import type { Theme } from "@/theme/ThemeIndex"
import type { TextContent } from "./textContent"

const ThemedText = createText<Theme>()

export type TextProps = Omit<ComponentProps<typeof ThemedText>, "ref"> & TextContent & { flex?: number }

const getContent = ({ tx, txOptions, text, children }: TextProps) =>
  tx ? translate(tx, txOptions) : (text ?? children)

/** Android clips and crops letters that are spaced out in a text with a line limit. */
const getLetterSpacing = ({ numberOfLines, letterSpacing }: TextProps) =>
  numberOfLines ? { letterSpacing: letterSpacing ?? 0 } : {}

export const Text = forwardRef<unknown, TextProps>((props, ref) => {
  const { tx, txOptions, text, children, flex, style, ...rest } = props
  return (
    <ThemedText
      ref={ref}
      {...rest}
      {...getLetterSpacing(props)}
      style={[flex !== undefined && { flex }, { includeFontPadding: false }, style]}
    >
      {getContent(props)}
    </ThemedText>
  )
})
Text.displayName = "Text"
