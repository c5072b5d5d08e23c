import type { Locator, Page } from "playwright-core"

import type { Language } from "../../app/i18n/translations"
import { wordsIn } from "./words"

type Role = Parameters<Locator["getByRole"]>[0]

/** Somebody who uses the app in a page. Names are in English also where the app speaks another language. */
export const visitorOf = (getPage: () => Page, getUrl: () => string, language: Language = "en") => {
  const words = wordsIn(language)
  const say = (name: string | RegExp) => (typeof name === "string" ? words(name) : name)

  /** The topmost one, as the screens beneath stay on the page. */
  const shown = (role: Role, name: string | RegExp) =>
    getPage()
      .getByRole(role, { name: say(name), exact: true })
      .filter({ visible: true })
      .last()

  const visitor = {
    say,
    get page() {
      return getPage()
    },
    open: (path = "/") => getPage().goto(getUrl() + path),
    signIn: async (email = "ada@kivo.test", password = "kivo-sample") => {
      const signIn = getPage().getByRole("button", { name: say("Sign in") })
      await signIn.click()
      // Firefox fills fields without the app's notice.
      await visitor.field("Email address").pressSequentially(email)
      await visitor.field("Password").pressSequentially(password)
      await signIn.click()
    },

    shown,
    press: (name: string | RegExp) => visitor.button(name).click(),
    button: (name: string | RegExp) => shown("button", name),
    heading: (name: string | RegExp) => shown("heading", name),
    select: (name: string) => shown("combobox", name),
    tab: (name: string) => shown("tab", name),
    tabs: () => getPage().getByRole("tablist").last(),
    field: (label: string | RegExp) =>
      getPage().getByLabel(say(label), { exact: true }).filter({ visible: true }).last(),
    text: (text: string | RegExp) =>
      getPage().getByText(say(text), { exact: true }).filter({ visible: true }).last(),
    /** Anything that shows these words, or is named so. */
    sight: (words: string | RegExp) => visitor.text(words).or(visitor.field(words)).first(),
    alert: (text: string) => getPage().getByRole("alert").filter({ hasText: text }),
  }
  return visitor
}

export type Visitor = ReturnType<typeof visitorOf>
