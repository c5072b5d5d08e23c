import { en } from "./en"
import { sv } from "./sv"
import type { Table } from "./translations"

/** The number of texts in each group, the Swedish one where it differs. */
const textCounts: Record<string, number | [en: number, sv: number]> = {
  action: 1,
  activity: 23,
  "activity-detail": 23,
  "activity-posts-screen": 3,
  "activity-search": 2,
  "app-onboarding": 14,
  "app-search": [9, 7],
  "booster-ad": 1,
  button: 29,
  "campus-explorer": 14,
  career: [132, 130],
  checkbox: 1,
  checkout: 33,
  "ticket-checkout": 20,
  "department-detail": 10,
  "department-explorer": 24,
  "department-posts-screen": 2,
  "department-user-info": 5,
  "departments-screen": 2,
  "department-followers-screen": 1,
  "empty-state": 2,
  error: 32,
  "error-screen": 3,
  "following-companies-screen": 2,
  "following-departments-screen": 2,
  "form:generic": 3,
  generic: 5,
  "link-label": 1,
  "list-module": 3,
  "home-feed-screen": 12,
  "home-screen": 6,
  "image-select": 12,
  "reactions-list": 1,
  "industry-select": 3,
  interactions: 2,
  "maintenance-screen": 2,
  "no-network-screen": 2,
  "add-membership-cta": 9,
  "membership-card": 4,
  "membership-detail": 15,
  "membership-application": 38,
  "membership-checkout": 17,
  "membership-screen": 11,
  "memberships-screen": 3,
  "memberships-explorer": 8,
  "membership-search": 2,
  "add-membership-screen": 12,
  navigation: 6,
  "notification-detail": 1,
  notifications: 37,
  offers: [68, 67],
  onboarding: 48,
  "onboarding-role-student": 5,
  "zyr-node-detail": 2,
  pager: 1,
  "perk-select": 3,
  permission: 8,
  posts: 9,
  "user-permission": 1,
  "picker-header-text": 7,
  "picker-label": 8,
  "placeholder-fallback": 1,
  "post-detail-screen": 11,
  "posts-section": [4, 3],
  "price-label": 9,
  "profile-screen": [24, 22],
  "push-notifications-onboarding": 3,
  "qr-scanner": 3,
  questions: 7,
  "remote-update-dialog": 3,
  "requested-info-screen": 14,
  "section-title": 7,
  settings: [49, 47],
  storybook: 2,
  "student-portal": 1,
  "study-level": 5,
  "subject-area-select": 5,
  "textfield-label": 7,
  "textfield-placeholder": 7,
  ticket: 54,
  "ticket-cart": [27, 28],
  "ticket-scanner": [31, 30],
  tooltip: 1,
  "update-screen": 4,
  user: 1,
  "user-survey": 10,
  "view-all-generic": 1,
  "work-model": 3,
}

const englishOnly = [
  "posts-section.event-posts-heading",
  "settings.kivo-pay.header-text",
  "settings.kivo-pay.placeholder",
]
const swedishOnly = ["ticket-cart.food-preferences-instructions"]
const pluralInEnglishOnly = [
  "app-search.result-count",
  "career.company-list.count-label",
  "career.job-list.count-label",
  "offers.missing-required-membership-dialog.title",
  "profile-screen.following.company-count",
  "ticket-scanner.ticket-details.unverified-required-memberships.information",
]
const withoutCountInSwedish = "career.filter.search-area-count.one"

const textsOf = (table: Table, path = ""): [key: string, text: string][] =>
  Object.entries(table).flatMap(([name, entry]): [string, string][] =>
    typeof entry === "string" ? [[path + name, entry]] : textsOf(entry, `${path}${name}.`),
  )

const english = new Map(textsOf(en))
const swedish = new Map(textsOf(sv))

const placeholders = (text = "") => [...new Set(text.match(/%\{\w+\}/g))].sort()
const highlights = (text = "") => text.match(/<\/?f>/g) ?? []

describe("translation tables", () => {
  it.each(Object.entries(textCounts))("hold every text of %s", (group, count) => {
    const countIn = (texts: Map<string, string>) =>
      [...texts.keys()].filter((key) => key === group || key.startsWith(`${group}.`)).length
    expect([countIn(english), countIn(swedish)]).toEqual(Array.isArray(count) ? count : [count, count])
  })

  it("have no group that isn't counted", () => {
    expect(Object.keys(en).filter((group) => !(group in textCounts))).toEqual(["accessibility", "department"])
  })

  it("hold the same keys in the same order", () => {
    const plural = new RegExp(
      `^(${pluralInEnglishOnly.join("|").replaceAll(".", "\\.")})\\.(zero|one|other)$`,
    )
    const englishKeys = new Set([...english.keys()].map((key) => key.replace(plural, "$1")))
    expect([...swedish.keys()].filter((key) => !swedishOnly.includes(key))).toEqual(
      [...englishKeys].filter((key) => !englishOnly.includes(key)),
    )
  })

  it("have the same placeholders and highlights in both languages", () => {
    const differing = [...swedish].filter(([key, text]) => {
      const twin = english.get(key) ?? english.get(`${key}.other`)
      return (
        twin !== undefined &&
        (String(placeholders(text)) !== String(placeholders(twin)) ||
          String(highlights(text)) !== String(highlights(twin)))
      )
    })
    expect(differing.map(([key]) => key)).toEqual([withoutCountInSwedish])
  })

  it("highlight at most one part of a text", () => {
    for (const text of english.values()) expect(["", "<f>,</f>"]).toContain(String(highlights(text)))
  })

  it.each([
    ["English", english],
    ["Swedish", swedish],
  ])("leave no %s text empty but those of the company connection's own failures", (_, texts) => {
    expect([...texts].filter(([, text]) => text.trim() === "").map(([key]) => key)).toEqual([
      "career.company-profile.connect-dialog.connect-feedback.error",
      "career.company-profile.disconnect-dialog.disconnect-feedback.error",
    ])
  })

  it.each([
    ["English", english],
    ["Swedish", swedish],
  ])("name the auto-reserve button in %s as it is labelled", (_, texts) => {
    for (const form of ["one", "other"]) {
      const label = texts.get(`ticket-checkout.auto-reserve-tickets:button-text.${form}`)
      const instructions = texts.get(`ticket-checkout.auto-reserve-ticket-instructions.body.${form}`)
      expect(instructions).toMatch(new RegExp(`["”]${label}["”]`))
    }
  })
})
