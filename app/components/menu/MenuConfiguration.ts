import type { StyleProp, ViewStyle } from "react-native"
import type { IconName } from "@/components/icon/Icon"
import type { PressableProps } from "@/components/pressable/Pressable"
import type { TextContent } from "@/components/text/textContent"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"

export type MenuItemVariant = "neutral" | "destructive"

export type MenuItem = Omit<PressableProps, "children" | "style"> &
  TextContent & {
    icon?: IconName
    toggled?: boolean
    variant?: MenuItemVariant
    style?: StyleProp<ViewStyle>
  }

/** What the global action menu shows. */
export type MenuConfiguration = {
  items: MenuItem[]
  headerText?: string
  headerTx?: TxKeyPath
  headerTxOptions?: TxOptions
  /** Called when the menu starts to close, however it closes. */
  onDismiss?: () => void
}
