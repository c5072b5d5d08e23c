/*
 * Builds a modal `<dialog>` from plain DOM elements, styled with the theme's values. A press on a
 * button closes the dialog first and then runs that button's `onPress`, so a handler finds the
 * page without it. Focus is borrowed once the dialog is in the page and given back when it closes.
 */
import { borderRadii } from "@/theme/borderRadii"
import { colors, LARGE_BUTTON_HEIGHT, LARGE_BUTTON_RADIUS, spacing } from "@/theme/ThemeIndex"
import { textVariants } from "@/theme/typography"

import { borrowFocus } from "../overlayFocus/borrowFocus"
import type { AlertButton, SystemAlert } from "./contract"

const OK: AlertButton = { text: "OK", isPreferred: true }

const font = ({ fontFamily, fontSize, lineHeight }: typeof textVariants.bodyMd) =>
  `font: ${fontSize}px/${lineHeight}px "${fontFamily}", system-ui, sans-serif`

const DIALOG_STYLE = `
  box-sizing: border-box; width: calc(100% - ${2 * spacing.screenPadding}px); max-width: 25rem;
  padding: ${spacing.containerPaddingXl}px ${spacing.containerPaddingMd}px; border: 0;
  border-radius: ${borderRadii.s}px; background: ${colors.background}; color: ${colors.textPrimary};
  text-align: center; ${font(textVariants.bodyMd)}`

const buttonStyle = ({ isPreferred, isDestructive }: AlertButton) => {
  // `isPreferred` chooses the background and the usual label colour; `isDestructive` changes the
  // label alone, so a button can be both.
  const background = isPreferred ? colors.buttonPrimaryBackground : colors.buttonTertiaryBackground
  const label = isPreferred ? colors.buttonPrimaryLabel : colors.buttonTertiaryLabel
  return `
    min-height: ${LARGE_BUTTON_HEIGHT}px; padding: 0 ${spacing.containerPaddingMd}px; border: 0; cursor: pointer;
    border-radius: ${LARGE_BUTTON_RADIUS}px; background: ${background};
    color: ${isDestructive ? colors.buttonDestructiveLabel : label}; ${font(textVariants.buttonMd)}`
}

const element = <K extends keyof HTMLElementTagNameMap>(tag: K, text: string, style: string) => {
  // The text goes in as `textContent`, so markup in a title or message shows as plain characters.
  const made = Object.assign(document.createElement(tag), { textContent: text })
  made.style.cssText = style
  return made
}

/** The browser's own dialogs stop the page and can't name their buttons, so this is a `<dialog>`. */
export const systemAlert: SystemAlert = (title, message, buttons = [OK]) => {
  const dialog = element("dialog", "", DIALOG_STYLE)
  dialog.setAttribute("role", "alertdialog")
  dialog.setAttribute("aria-label", title)

  const controls = buttons.map((button) => {
    const control = element("button", button.text, buttonStyle(button))
    // `showModal` gives the first focus to the control that has this attribute.
    control.autofocus = Boolean(button.isPreferred)
    // `close` is declared further down, which works because a click can only come once the dialog
    // is shown.
    control.onclick = () => {
      close()
      button.onPress?.()
    }
    return control
  })

  const column = element("div", "", `display: grid; gap: ${spacing.relatedContentMargin}px`)
  column.append(...controls)

  dialog.append(element("div", title, font(textVariants.titleSm)))
  const margin = `margin: ${spacing.relatedContentMargin}px 0 ${spacing.contentMarginMd}px`
  dialog.append(element("p", message, margin), column)

  // Two quick presses ask for the same alert twice.
  const isOpen = [...document.querySelectorAll("dialog")].some(
    (open) => open.textContent === dialog.textContent,
  )
  // Nothing is attached or shown yet, so there is nothing to undo here.
  if (isOpen) return

  // Has to come after the check above: a dialog that is in the page already would find itself and
  // never open.
  document.body.append(dialog)
  const giveFocusBack = borrowFocus(dialog)
  const close = () => {
    dialog.close()
    dialog.remove()
    giveFocusBack()
  }
  // Escape closes a modal dialog without any button; this takes it out of the page and returns the
  // focus then too.
  dialog.onclose = close
  dialog.showModal()
}
