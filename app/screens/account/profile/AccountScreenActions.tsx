/*
 * Puts a single cog button into the header over the cover image, which opens the menu of the
 * settings stack.
 */
import { useNavigation } from "@react-navigation/native"
import { CoverImageHeaderActions } from "@/components/ComponentsIndex"

export const AccountScreenActions = () => {
  const navigation = useNavigation()
  const openSettings = () => navigation.navigate("settingsStack", { screen: "settingsMenu" })
  return <CoverImageHeaderActions actions={{ items: [{ icon: "cog-6-tooth", onPress: openSettings }] }} />
}
