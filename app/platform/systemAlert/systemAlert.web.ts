import type { AlertButton, SystemAlert } from "./contract"

const OK: AlertButton = { text: "OK", isPreferred: true }

const element = <K extends keyof HTMLElementTagNameMap>(tag: K, text: string) =>
  Object.assign(document.createElement(tag), { textContent: text })

/** The browser's own dialogs stop the page and can't name their buttons, so this is a `<dialog>`. */
export const systemAlert: SystemAlert = (title, message, buttons = [OK]) => {
  const dialog = document.createElement("dialog")
  dialog.setAttribute("role", "alertdialog")
  dialog.setAttribute("aria-label", title)
  dialog.style.cssText =
    "max-width: 20rem; padding: 1.25rem; border: 0; border-radius: 12px; font: 1rem/1.4 system-ui, sans-serif"

  const controls = buttons.map((button) => {
    const control = element("button", button.text)
    control.style.cssText =
      "min-height: 44px; padding: 0 1rem; border: 0; border-radius: 8px; background: #edf2f7; font: inherit"
    if (button.isDestructive) control.style.color = "#c53030"
    if (button.isPreferred) control.style.fontWeight = "700"
    control.autofocus = Boolean(button.isPreferred)
    control.onclick = () => {
      dialog.close()
      button.onPress?.()
    }
    return control
  })

  const row = document.createElement("div")
  row.style.cssText = "display: flex; flex-wrap: wrap; gap: 0.5rem; justify-content: flex-end"
  row.append(...controls)

  dialog.append(element("strong", title), element("p", message), row)
  dialog.onclose = () => dialog.remove()
  document.body.append(dialog)
  dialog.showModal()
}
