import { useNavigation, useRoute } from "@react-navigation/native"
import { Box, Button, Screen, Text } from "@/components/ComponentsIndex"
import { TAB_BAR_HEIGHT } from "@/theme/ThemeIndex"
import { maskSecrets } from "@/utils/secrets"
import { useOpenableRoutes } from "./useOpenableRoutes"

export const PlaceholderScreen = ({ name }: { name: string }) => {
  const navigation = useNavigation()
  const route = useRoute()
  const routes = useOpenableRoutes()

  // The back button is left out where there is nothing to go back to. Params pass through
  // maskSecrets before they are printed, and that order must stay, since the text is readable on
  // the screen. The padding of twice the tab bar's height keeps the last buttons clear of the bar,
  // which lies over the content.
  return (
    <Screen preset="scroll" safeArea>
      <Box padding="screenPadding" gap="contentMarginSm" style={{ paddingBottom: 2 * TAB_BAR_HEIGHT }}>
        {navigation.canGoBack() && (
          <Button variant="tertiary" size="s" tx="accessibility.back" onPress={navigation.goBack} />
        )}
        <Text role="heading" variant="bodyLgBold" text={name} />
        <Text variant="bodySm" color="textSecondary" text={route.name} />
        {route.params && (
          <Text
            variant="bodySm"
            color="textSecondary"
            text={JSON.stringify(maskSecrets(route.params), null, 2)}
          />
        )}
        <Box flexDirection="row" flexWrap="wrap" gap="relatedContentMargin">
          {routes.map(({ name: routeName, open }) => (
            <Button key={routeName} variant="secondary" size="m" text={routeName} onPress={open} />
          ))}
        </Box>
      </Box>
    </Screen>
  )
}
