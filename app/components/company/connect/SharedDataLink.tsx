/*
 * Renders a text link that opens a page of the website within the app's web screen, under a
 * translated header.
 */
import { useNavigation } from "@react-navigation/native"
import { PressableText, type PressableTextProps } from "@/components/button/PressableText"
import { translate } from "@/i18n/I18nIndex"

const texts = "career.company-profile.connect-dialog"

/** Explains what a company gets to know of those who connect with it. */
export const SharedDataLink = (props: PressableTextProps) => {
  const navigation = useNavigation()
  const showSharedData = () =>
    navigation.navigate("webScreen", {
      path: `${__ENV__.WEBSITE_ROOT_URL}/knowledge/connect-data`,
      headerText: translate(`${texts}.shared-data:header-text`),
    })
  // The props come last, so a caller can replace the text and even the press handler.
  return <PressableText tx={`${texts}.terms:link-text`} onPress={showSharedData} {...props} />
}
