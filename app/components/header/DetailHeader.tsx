/*
 * Draws a row with a place on the left, a title and a place on the right. The button that leaves
 * the screen fills the left place of a pushed screen or the right place of a modal one, as long as
 * the caller has put no item there. Height and top padding come from `useDetailHeaderDimensions`,
 * which other screens can share.
 */
import { isValidElement } from "react"
import type { StyleProp, TextStyle } from "react-native"
import { Box, type BoxProps } from "@/components/box/Box"
import { IconButton } from "@/components/button/IconButton"
import { Text } from "@/components/text/Text"
import { translate, type TxKeyPath, type TxOptions } from "@/i18n/I18nIndex"
import { HEADER_ICON_HIT_SLOP, SEPARATOR_WIDTH } from "@/theme/ThemeIndex"
import type { LeftHeaderItem, RightHeaderItem } from "./HeaderItem"
import { LeaveButton } from "./LeaveButton"
import { useDetailHeaderDimensions } from "./useDetailHeaderDimensions"

export type DetailHeaderProps = Omit<BoxProps, "children"> & {
  headerText?: string
  /**
   * Translated when `headerText` is missing or empty.
   */
  headerTx?: TxKeyPath
  headerTxOptions?: TxOptions
  headerTextStyle?: StyleProp<TextStyle>
  leftItem?: LeftHeaderItem
  rightItem?: RightHeaderItem
  /**
   * Runs just before the leave button goes back. An item that takes the button's place does not
   * call it.
   */
  onLeave?: () => void
  modal?: boolean
  /** Something below continues the header: it is lower, and has no border. */
  hasChin?: boolean
  removeBorder?: boolean
}

const drawLeftItem = (item: LeftHeaderItem) => {
  if (isValidElement(item)) return item
  return <IconButton name={item.icon} hitSlop={HEADER_ICON_HIT_SLOP} onPress={item.onPress} />
}

/**
 * A ready element is drawn untouched, without the margin and the hit slop that a described button
 * gets.
 */
const drawRightItem = (item: RightHeaderItem) => {
  if (isValidElement(item)) return item
  const { icon, ...rest } = item
  return <IconButton name={icon} hitSlop={HEADER_ICON_HIT_SLOP} marginLeft="relatedContentMargin" {...rest} />
}

/** Heads pushed and modal screens. */
export const DetailHeader = ({
  headerText,
  headerTx,
  headerTxOptions,
  headerTextStyle,
  leftItem,
  rightItem,
  onLeave,
  modal = false,
  hasChin = false,
  removeBorder = false,
  style,
  ...rest
}: DetailHeaderProps) => {
  const { height, paddingTop } = useDetailHeaderDimensions({ modal, hasChin })
  const leaveButton = <LeaveButton modal={modal} onLeave={onLeave} />

  // The height is a minimum, so a title of two lines can make the header grow. `rest` follows the
  // defaults and can replace them, while `style` is merged after the top padding and so wins over
  // it.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      width="100%"
      minHeight={height}
      paddingHorizontal="screenPadding"
      paddingBottom="containerPaddingSm"
      gap="relatedContentMargin"
      backgroundColor="background"
      borderBottomWidth={hasChin || removeBorder ? 0 : SEPARATOR_WIDTH}
      borderBottomColor="separator"
      {...rest}
      style={[{ paddingTop }, style]}
    >
      {leftItem ? drawLeftItem(leftItem) : !modal && leaveButton}
      <Text
        role="heading"
        text={headerText || (headerTx ? translate(headerTx, headerTxOptions) : "")}
        variant="displayXxs"
        color="accentPrimary"
        textTransform="uppercase"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        maxFontSizeMultiplier={1.5}
        flex={1}
        style={headerTextStyle}
      />
      {rightItem ? drawRightItem(rightItem) : modal && leaveButton}
    </Box>
  )
}
