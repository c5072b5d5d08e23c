/*
 * Draws a full-width section under a separator line, whose header folds its content out. It holds
 * no open state: the caller passes expand and changes it in onPress, which both the surrounding
 * area and the header call.
 */
import type { PropsWithChildren } from "react"
import { useSharedValue } from "react-native-reanimated"
import { Expandable } from "@/components/expandable/Expandable"
import type { PressableProps } from "@/components/pressable/Pressable"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import { SEPARATOR_WIDTH } from "@/theme/ThemeIndex"
import { PressableArea } from "@/components/pressable/PressableArea"
import { FoldHeader } from "./FoldHeader"

export type BigAccordionItemProps = PropsWithChildren<
  Omit<PressableProps, "children"> & {
    /**
     * The title comes either as plain text or as a translation key with its options. Both are
     * optional here, and the header gets whatever was given.
     */
    title?: string
    titleTx?: TxKeyPath
    titleTxOptions?: TxOptions
    expand: boolean
  }
>

/** A section of a screen that folds out, with a line above it. */
export const BigAccordionItem = ({
  title,
  titleTx,
  titleTxOptions,
  expand,
  onPress,
  children,
  ...rest
}: BigAccordionItemProps) => {
  // Shared by the header's chevron and the body, which have to move together. It starts at 0, the
  // position in which the chevron points down.
  const progress = useSharedValue(0)
  return (
    <PressableArea onPress={onPress} {...rest}>
      <FoldHeader
        tx={titleTx}
        txOptions={titleTxOptions}
        text={title}
        variant="bodyLg"
        paddingVertical="containerPaddingMd"
        borderTopWidth={SEPARATOR_WIDTH}
        borderColor="separator"
        onPress={onPress}
        {...{ expand, progress }}
      />
      <Expandable width="100%" {...{ expand, progress }}>
        {children}
      </Expandable>
    </PressableArea>
  )
}
