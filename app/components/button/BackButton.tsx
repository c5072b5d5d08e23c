import { useNavigation } from "@react-navigation/native"
import { translate } from "@/i18n/I18nIndex"
import { ActionButton, type ActionButtonProps } from "./ActionButton"

export type BackButtonProps = Partial<ActionButtonProps> & {
  /** The screen has come from below. */
  modal?: boolean
}

export const BackButton = ({ modal = false, ...rest }: BackButtonProps) => {
  const navigation = useNavigation()
  return (
    <ActionButton
      icon={modal ? "arrow-down" : "chevron-left"}
      aria-label={translate("accessibility.back")}
      hitSlop={8}
      onPress={() => {
        // What lies beneath must not close with a second press.
        if (navigation.isFocused()) navigation.goBack()
      }}
      {...rest}
    />
  )
}
