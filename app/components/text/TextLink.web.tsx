import type { GestureResponderEvent } from "react-native"
import { useLinker } from "@/hooks/linking/useLinker"
import { isDynamicLink } from "@/utils/navigation/links/isDynamicLink"
import { Text } from "./Text"
import type { TextLinkProps } from "./TextLinkProps"

const newTab = { target: "blank", rel: "noopener noreferrer" }

/** A link of the browser's own, so that the keyboard and the browser's menu know it. */
export const TextLink = ({ url, ...rest }: TextLinkProps) => {
  const open = useLinker(url)
  const link = { href: url, hrefAttrs: url.startsWith("mailto:") ? undefined : newTab }
  // The press ends here: the text around may take presses too.
  const follow = (event: GestureResponderEvent) => {
    if (!isDynamicLink(url)) return
    event.preventDefault()
    void open()
  }
  return <Text {...rest} {...link} onPress={follow} />
}
