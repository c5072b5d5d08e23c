/*
 * Draws a short label in a bordered box, with an optional icon before it and an optional remove
 * button after it. `size` and `variant` go through two helpers for the measures and the colours,
 * and an override beats what they give. `children` take the place of the icon and the label, but
 * the remove button stays.
 */
import type { PropsWithChildren } from "react"
import { Box, type BoxProps } from "@/components/box/Box"
import { touchMargin } from "@/components/button/touchMargin"
import { Icon, type IconName } from "@/components/icon/Icon"
import { useTextScale } from "@/components/input/useTextScale"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { translate, type TxKeyPath, type TxOptions } from "@/i18n/I18nIndex"
import type { ReColor } from "@/theme/ThemeIndex"
import { type BadgeVariant, useBadgeColors } from "./useBadgeColors"
import { type BadgeSize, useBadgeDimensions } from "./useBadgeDimensions"

const ICON_SIZE = 20

export type BadgeProps = PropsWithChildren<
  Omit<BoxProps, "children"> & {
    variant?: BadgeVariant
    size?: BadgeSize
    label?: string
    labelTx?: TxKeyPath
    labelTxOptions?: TxOptions
    icon?: IconName
    /** Replaces the background and the border. */
    backgroundColorOverride?: ReColor
    /** Replaces the colour of the label and the icon. */
    labelColorOverride?: ReColor
    onDelete?: () => void
  }
>

export const Badge = ({
  variant = "primary",
  size = "lg",
  label,
  labelTx,
  labelTxOptions,
  icon,
  backgroundColorOverride,
  labelColorOverride,
  onDelete,
  children,
  ...rest
}: BadgeProps) => {
  const { height, labelVariant, labelLineHeight } = useBadgeDimensions(size)
  const { backgroundColor, borderColor, iconColor, labelColor } = useBadgeColors({ variant, size })
  // A translation wins over `label`. The text also names the remove button, even when `children`
  // are drawn instead; without a text, that button gets the general label for clearing.
  const text = labelTx ? translate(labelTx, labelTxOptions) : label

  // `height` is multiplied by the text scale so that enlarged letters still fit: 28 becomes 42 at
  // 1.5. The label shrinks to nine tenths before it is cut short, and gives way in width so that
  // the remove button keeps its place.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      height={height * useTextScale()}
      maxWidth="100%"
      paddingHorizontal="containerPaddingSm"
      gap="relatedContentMargin"
      backgroundColor={backgroundColorOverride || backgroundColor}
      borderColor={backgroundColorOverride || borderColor}
      borderWidth={1}
      borderRadius="xs"
      {...rest}
    >
      {children ?? (
        <>
          {icon && <Icon name={icon} size={ICON_SIZE} color={labelColorOverride || iconColor} />}
          <Text
            text={text}
            variant={labelVariant}
            lineHeight={labelLineHeight}
            color={labelColorOverride || labelColor}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.9}
            flexShrink={1}
          />
        </>
      )}
      {onDelete && (
        <Pressable
          aria-label={
            text ? translate("accessibility.remove", { name: text }) : translate("accessibility.clear")
          }
          hitSlop={touchMargin(ICON_SIZE, 8)}
          onPress={onDelete}
        >
          <Icon name="x-mark" size={ICON_SIZE} color="textPrimary" />
        </Pressable>
      )}
    </Box>
  )
}
