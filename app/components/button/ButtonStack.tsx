import type { ReactNode } from "react"
import { ScreenFooter, type ScreenFooterProps } from "@/components/screen/ScreenFooter"
import { Button, type ButtonProps } from "./Button"
import { PressableText, type PressableTextProps } from "./PressableText"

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
