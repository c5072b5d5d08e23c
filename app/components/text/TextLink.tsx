import { openUrl } from "@/platform/urlOpener/openUrl"
import { logger } from "@/utils/logger/LoggerIndex"
import { Text } from "./Text"
import type { TextLinkProps } from "./TextLinkProps"

/** An address within a text. */
export const TextLink = ({ url, ...rest }: TextLinkProps) => (
  <Text {...rest} role="link" onPress={() => openUrl(url).catch(logger.error)} />
)
