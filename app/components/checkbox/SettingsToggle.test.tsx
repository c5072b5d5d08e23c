/*
 * Checks the name under which a setting is announced.
 */
import { render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "../ThemeWrapper"
import { SettingsToggle } from "./SettingsToggle"

const texts = "settings.career.connect-group.auto-subscribe-to-post"

test("tells screen readers what a setting does, not only its title", () => {
  render(
    <SettingsToggle
      value
      titleTx={`${texts}.title`}
      descriptionTx={`${texts}.description`}
      onToggle={() => {}}
    />,
    { wrapper: ThemeWrapper },
  )
  // The title must come first, followed by the comma that joins it to the description, so a label
  // with the title alone fails.
  screen.getByRole("checkbox", { name: /^Auto confirm connection, .*sharing of personal data/ })
})
