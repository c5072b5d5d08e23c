import { Fragment } from "react"
import { translate } from "@/i18n/I18nIndex"
import { emojiPattern } from "./emojiPattern"
import { Text, type TextProps } from "./Text"

/** A text whose emoji are drawn in the system's font, since the app's own has none. */
export const EmojiText = ({ tx, txOptions, text, ...rest }: Omit<TextProps, "children">) => {
  const content = (tx && translate(tx, txOptions)) || text
  if (!content) return null

  const emoji = content.match(emojiPattern) ?? []
  return (
    <Text {...rest}>
      {content.split(emojiPattern).map((piece, index) => (
        <Fragment key={index}>
          {piece}
          {emoji[index] && (
            // Arrows, stars and the like take the colour of the text around them.
            <Text variant={rest.variant} color={rest.color} fontFamily="System">
              {emoji[index]}
            </Text>
          )}
        </Fragment>
      ))}
    </Text>
  )
}
