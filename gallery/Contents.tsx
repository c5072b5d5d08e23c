/*
 * Draws one link for each key of `pages`; pressing it hands `?page=` and that key to `openUrl`,
 * and `Gallery` reads the same parameter when it starts.
 */
import { Screen, Text } from "@/components/ComponentsIndex"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { spacing } from "@/theme/ThemeIndex"
import { pages } from "./pageList"

export const Contents = () => (
  <Screen preset="scroll" style={{ padding: spacing.screenPadding, gap: spacing.contentMarginXs }}>
    <Text role="heading" text="Gallery" variant="titleLg" />
    {Object.keys(pages).map((name) => (
      <Text key={name} role="link" text={name} color="link" onPress={() => openUrl(`?page=${name}`)} />
    ))}
  </Screen>
)
