/*
 * Plays the sign-up's forms through a visitor's locators, one step for each stretch, which a test
 * calls in the order of the screens. The longer choice of a school is built from `choose`.
 */
import type { Visitor } from "./visitorOf"

/** What a visitor does in the sign-up's forms. */
export const signUpSteps = (visitor: Visitor) => {
  const { field, heading, press } = visitor

  const steps = {
    choose: async (name: string, option: string) => {
      const select = visitor.select(name)
      await select.click()
      await visitor.page.getByRole("radio", { name: option, exact: true }).click()
      // The select has to show the option before the next one is opened, as `chooseTalmu` goes
      // straight on from country to school.
      await select.getByText(option, { exact: true }).waitFor()
    },
    start: async () => {
      await press("Sign up")
      await heading("Where do you study?").waitFor()
    },
    /** Talmu wants an address of its own. */
    chooseTalmu: async () => {
      await steps.choose("Select country", "Sweden")
      await steps.choose("Select school", "Talmu")
      await steps.choose("Select student union", "Talmu studentkår")
      await steps.choose("Select section", "Nationalekonomi")
    },
    tickSubjectArea: async () => {
      // Patterns aren't translated by the visitor, so both languages are spelled out.
      await press(/^(Arts and humanities|Konst och humaniora)$/)
      await visitor.page.getByRole("checkbox", { name: /^(History|Historia)$/ }).click()
    },
    fillInDetails: async (email: string) => {
      await field("First name").fill(" Tove ")
      await field("Last name").fill("Ek")
      await visitor.page.getByRole("textbox", { name: /(email address|mejladress)$/i }).fill(email)
      await press("Next")
      await field("Password").fill("correct horse")
    },
    /** As on coming back from the mail. */
    returnToTab: () =>
      visitor.page.evaluate(() => {
        for (const visibilityState of ["hidden", "visible"]) {
          // The document's own property hides the inherited one. It has to be configurable, or the
          // second round couldn't define it again.
          Object.defineProperty(document, "visibilityState", { value: visibilityState, configurable: true })
          document.dispatchEvent(new Event("visibilitychange"))
        }
      }),
  }
  return steps
}
