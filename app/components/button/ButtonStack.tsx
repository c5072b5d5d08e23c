import type { ReactNode } from "react"
import { ScreenFooter, type ScreenFooterProps } from "@/components/screen/ScreenFooter"
import { Button, type ButtonProps } from "./Button"
import { PressableText, type PressableTextProps } from "./PressableText"

export const BUTTON_STACK_VERTICAL_PADDING = "containerPaddingMd"
/** For screens that reserve room for a stack inside the bottom tab bar. */
export const BUTTON_STACK_WITHIN_TAB_BAR_PADDING_BOTTOM = "containerPaddingSm"

export type ButtonStackProps = Omit<ScreenFooterProps, "children"> & {
  children?: ReactNode
  buttons?: ButtonProps[]
  /** The one button of a stack without `buttons`. */
  primaryCta?: ButtonProps
  link?: PressableTextProps
}

/** The footer of a screen with its calls to action, one above the other. */
export const ButtonStack = ({ buttons, primaryCta, link, children, ...rest }: ButtonStackProps) => (
  <ScreenFooter animation="disabled" {...rest}>
    {children}
    {(buttons ?? (primaryCta ? [primaryCta] : [])).map((button, index) => (
      <Button key={index} marginTop={index > 0 ? "relatedContentMarginLg" : undefined} {...button} />
    ))}
    {link && <PressableText marginTop="relatedContentMarginLg" {...link} />}
  </ScreenFooter>
)
