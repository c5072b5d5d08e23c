/*
 * Draws a pressable row with a translated label and, on request, a chevron after it. Label and
 * chevron share one colour. Whatever else the caller passes goes to the pressable, where it wins
 * over the layout and touch area set before it.
 */
import { Icon } from "@/components/icon/Icon"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { ReColor } from "@/theme/ThemeIndex"
import { Text, type TextProps } from "./Text"

const CHEVRON_SIZE = 12
/** Makes 44 points to touch of the smallest text. */
const HIT_SLOP = 12

/**
 * With both flags set, all wins over seeLess and the label is "button.see-all".
 */
const getTx = (all: boolean, seeLess: boolean): TxKeyPath => {
  if (all) return "button.see-all"
  return seeLess ? "button.see-less" : "button.see-more"
}

export type SeeMoreProps = Omit<PressableProps, "children"> & {
  all?: boolean
  seeLess?: boolean
  chevron?: boolean
  color?: ReColor
  variant?: TextProps["variant"]
}

export const SeeMore = ({
  all = false,
  seeLess = false,
  chevron = false,
  color = "link",
  variant = "bodyMd",
  ...rest
}: SeeMoreProps) => (
  <Pressable flexDirection="row" alignItems="center" hitSlop={HIT_SLOP} {...rest}>
    <Text tx={getTx(all, seeLess)} {...{ variant, color }} style={{ marginRight: -2 }} />
    {chevron && (
      <Icon name="chevron-right" size={CHEVRON_SIZE} color={color} marginLeft="relatedContentMarginSm" />
    )}
  </Pressable>
)
