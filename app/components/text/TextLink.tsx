/*
 * Draws a text that opens its url on press; role and handler come last, so callers can't replace
 * them.
 */
import { useLinker } from "@/hooks/linking/useLinker"
import { Text } from "./Text"
import type { TextLinkProps } from "./TextLinkProps"

/** An address within a text. */
export const TextLink = ({ url, ...rest }: TextLinkProps) => {
  const open = useLinker(url)
  return <Text {...rest} role="link" onPress={() => void open()} />
}
