/*
 * Wraps the platform's activity indicator so that it takes spacing, layout and background from the
 * theme, and gives it a label for screen readers.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from "react-native"
import {
  backgroundColor,
  type BackgroundColorProps,
  createRestyleComponent,
  layout,
  type LayoutProps,
  spacing,
  type SpacingProps,
  spacingShorthand,
  type SpacingShorthandProps,
} from "@shopify/restyle"
import { translate } from "@/i18n/I18nIndex"
import { type ReColor, type Theme, useTheme } from "@/theme/ThemeIndex"

type ThemeProps = SpacingProps<Theme> &
  SpacingShorthandProps<Theme> &
  LayoutProps<Theme> &
  BackgroundColorProps<Theme>

const ThemedIndicator = createRestyleComponent<ThemeProps & ActivityIndicatorProps, Theme>(
  [spacing, spacingShorthand, layout, backgroundColor],
  ActivityIndicator,
)

/**
 * The indicator's own `color` takes any colour value; here it is replaced by a key of the theme.
 */
export type SpinnerProps = ThemeProps & Omit<ActivityIndicatorProps, "color"> & { color?: ReColor }

export const Spinner = ({ color = "icon", ...rest }: SpinnerProps) => {
  // The restyle functions above don't cover `color`, so its key is looked up by hand.
  const { colors } = useTheme()
  return <ThemedIndicator aria-label={translate("accessibility.loading")} color={colors[color]} {...rest} />
}
