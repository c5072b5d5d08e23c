/*
 * Draws a translated or given text and nests a second, restyled text for each marked part.
 */
import { translate } from "@/i18n/I18nIndex"
import { Text, type TextProps } from "@/components/text/Text"
import { splitHighlights } from "./splitHighlights"

export type HighlightProps = Omit<TextProps, "children"> & { highlightProps?: Omit<TextProps, "children"> }

/** A text whose parts between `<f>` and `</f>` stand out. */
export const Highlight = ({ tx, txOptions, text, highlightProps, ...rest }: HighlightProps) => {
  // `text` also steps in when the translation is empty.
  const content = (tx && translate(tx, txOptions)) || text
  if (!content) return null

  // Marked parts fall at odd indexes; a text that opens with a tag yields an empty first piece,
  // which keeps this so.
  return (
    <Text {...rest}>
      {splitHighlights(content).map((piece, index) =>
        index % 2 ? (
          <Text key={index} {...rest} {...highlightProps}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  )
}
