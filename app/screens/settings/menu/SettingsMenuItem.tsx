import { Icon, Pressable, Separator, Text } from "@/components/ComponentsIndex"
import type { TextContent } from "@/components/text/textContent"

const HEIGHT = 69
const ICON_SIZE = 22

type SettingsMenuItemProps = TextContent & { isDestructive?: boolean; onPress: () => void }

export const SettingsMenuItem = ({ isDestructive = false, onPress, ...label }: SettingsMenuItemProps) => (
  <>
    <Pressable
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={HEIGHT}
      paddingHorizontal="screenPadding"
      gap="relatedContentMargin"
      onPress={onPress}
    >
      <Text {...label} variant="bodyLg" color={isDestructive ? "textAlert" : "textPrimary"} flexShrink={1} />
      {!isDestructive && <Icon name="chevron-right" size={ICON_SIZE} />}
    </Pressable>
    <Separator />
  </>
)
