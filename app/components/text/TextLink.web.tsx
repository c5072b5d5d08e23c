import { Text } from "./Text"
import type { TextLinkProps } from "./TextLinkProps"

const newTab = { target: "blank", rel: "noopener noreferrer" }

/** A link of the browser's own, so that the keyboard and the browser's menu know it. */
export const TextLink = ({ url, ...rest }: TextLinkProps) => {
  const link = { href: url, hrefAttrs: url.startsWith("mailto:") ? undefined : newTab }
  // The press ends here: the text around may take presses too.
  return <Text {...rest} {...link} onPress={() => {}} />
}
