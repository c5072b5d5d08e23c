import { ExpandableText, type ExpandableTextProps } from "./ExpandableText"
import { HyperLink, type HyperLinkProps } from "./HyperLink"

export type BodyProps = Omit<ExpandableTextProps, "children" | "renderText"> &
  Pick<HyperLinkProps, "text" | "linkStyle" | "lineHeight">

/** A text that organisers or companies have written: cut when it is long, its addresses links. */
export const Body = ({ text, linkStyle, lineHeight, variant = "bodyMd", color, ...rest }: BodyProps) => (
  <ExpandableText
    {...{ variant, color }}
    {...rest}
    renderText={(shown) => <HyperLink {...{ linkStyle, lineHeight, variant, color }} text={shown} />}
  >
    {text}
  </ExpandableText>
)
