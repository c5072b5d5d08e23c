/*
 * Draws a text with links inside it. `findLinks` splits the string into pieces: those with a `url`
 * become a `TextLink`, and the rest stay plain strings within the outer text.
 */
import { findLinks } from "./findLinks"
import { Text, type TextProps } from "./Text"
import { TextLink } from "./TextLink"

export type HyperLinkProps = Omit<TextProps, "children" | "text" | "tx" | "txOptions"> & {
  /**
   * Has to be a finished string, since it is searched for addresses; translation keys and children
   * are therefore left out of the props.
   */
  text: string
  linkStyle?: TextProps["style"]
}

/** A text whose web and e-mail addresses open. */
export const HyperLink = ({ text, linkStyle, ...rest }: HyperLinkProps) => (
  <Text {...rest}>
    {findLinks(text).map((piece, index) =>
      piece.url ? (
        <TextLink
          key={index}
          url={piece.url}
          text={piece.text}
          variant={rest.variant}
          lineHeight={rest.lineHeight}
          color="link"
          fontFamily="RobotoFlex-BodyBold"
          style={linkStyle}
        />
      ) : (
        piece.text
      ),
    )}
  </Text>
)
