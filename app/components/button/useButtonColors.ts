/*
 * Gives a button its colours at rest and while pressed, by variant and by whether it is disabled.
 * Two tables are built once when the module loads, the disabled one partly from the enabled one,
 * and the hook picks a row from them. The entries are names in the theme, not colour values.
 */
import { useMemo } from "react"
import type { ReColor } from "@/theme/ThemeIndex"

export type ButtonVariant = "primary" | "secondary" | "tertiary" | "destructive" | "light"

type ButtonColors = {
  backgroundColor: ReColor
  activeBackgroundColor: ReColor
  borderColor: ReColor
  activeBorderColor: ReColor
  iconColor: ReColor
  labelColor: ReColor
}

/** Background and border alike: first at rest, then pressed. */
const filled = (color: ReColor, activeColor: ReColor) => ({
  backgroundColor: color,
  activeBackgroundColor: activeColor,
  borderColor: color,
  activeBorderColor: activeColor,
})

/**
 * Spread after the enabled colours, so that it replaces their icon and label.
 */
const disabledContent = { iconColor: "iconDisabled", labelColor: "textDisabled" } as const

/**
 * Where `filled` gets the same name twice, the background doesn't change on a press. The secondary
 * variant sets its borders after `filled`, since later keys win.
 */
const enabledColors: Record<ButtonVariant, ButtonColors> = {
  primary: {
    ...filled("buttonPrimaryBackground", "buttonPrimaryBackground"),
    iconColor: "buttonPrimaryIcon",
    labelColor: "buttonPrimaryLabel",
  },
  secondary: {
    ...filled("buttonSecondaryBackground", "buttonSecondaryBackground"),
    borderColor: "buttonSecondaryBorder",
    activeBorderColor: "buttonSecondaryBorderActive",
    iconColor: "buttonSecondaryIcon",
    labelColor: "buttonSecondaryLabel",
  },
  tertiary: {
    ...filled("buttonTertiaryBackground", "buttonTertiaryBackgroundActive"),
    iconColor: "buttonTertiaryIcon",
    labelColor: "buttonTertiaryLabel",
  },
  destructive: {
    ...filled("buttonDestructiveBackground", "buttonDestructiveBackgroundActive"),
    iconColor: "buttonDestructiveIcon",
    labelColor: "buttonDestructiveLabel",
  },
  light: {
    ...filled("buttonLightBackground", "buttonLightBackground"),
    iconColor: "buttonLightIcon",
    labelColor: "buttonLightLabel",
  },
}

/**
 * Tertiary and destructive buttons keep their enabled backgrounds and borders and change only
 * their content.
 */
const disabledColors: Record<ButtonVariant, ButtonColors> = {
  primary: { ...filled("buttonPrimaryBackgroundDisabled", "buttonPrimaryBackground"), ...disabledContent },
  secondary: {
    ...enabledColors.secondary,
    borderColor: "buttonSecondaryBorderDisabled",
    ...disabledContent,
  },
  tertiary: { ...enabledColors.tertiary, ...disabledContent },
  destructive: { ...enabledColors.destructive, ...disabledContent },
  light: {
    ...filled("buttonLightBackgroundDisabled", "buttonLightBackground"),
    iconColor: "buttonLightIconDisabled",
    labelColor: "buttonLightLabelDisabled",
  },
}

export const useButtonColors = ({ variant, disabled }: { variant: ButtonVariant; disabled: boolean }) =>
  useMemo(() => {
    // A variant that isn't in the table at run time gets the primary row of the same table, so the
    // disabled look is kept.
    const colors = disabled ? disabledColors : enabledColors
    return colors[variant] ?? colors.primary
  }, [variant, disabled])
