import { Box, IconButton, Pressable, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"

/** Stands below the last row of a feed that is out of date. */
export const OutdatedFeed = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    flexDirection="row"
    alignItems="center"
    gap="contentMarginSm"
    padding="screenPadding"
    backgroundColor="statusBarInfoBackground"
    onPress={onPress}
  >
    <Box flex={1}>
      <Text tx="home-feed-screen.feed-is-outdated.title" variant="bodyMdBold" color="statusBarLabel" />
      <Text tx="home-feed-screen.feed-is-outdated.description" variant="bodySm" color="statusBarLabel" />
    </Box>
    <IconButton
      name="refresh"
      aria-label={translate("accessibility.refresh")}
      variant="contrast"
      onPress={onPress}
    />
  </Pressable>
)
