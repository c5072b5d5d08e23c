/*
 * Renders the card with hand-made companies to check what it shows and what it merely counts, then
 * runs the hook behind its menu to check which actions are offered. The stores and companies are
 * plain objects cast to the model types, so a field that the card starts to read must be added
 * here too.
 */
import { screen } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { EMPLOYMENT_TYPES } from "@/services/api/career-filter/employmentTypes"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { CompanyCard } from "./CompanyCard"
import { useCompanyActions } from "./useCompanyActions"

/**
 * No company is selected in this store, so the card doesn't take itself to be covered by a sheet.
 */
const store = { accountService: {}, companyStore: {} } as unknown as RootStore
const perks = ["Gym", "Lunch", "Bicycle", "Dogs", "Breakfast"].map((name) => ({
  key: name,
  name,
  emoji: "✨",
}))

/** As much of a company as its card reads. */
const companyWith = (typeCount: number, perkCount: number) =>
  ({
    key: "bank",
    name: "Bank",
    logo: { get: () => undefined },
    profile: {
      oneliner: "Money\r\nfor\nplans",
      employmentTypes: EMPLOYMENT_TYPES.slice(0, typeCount),
      employmentTypeCount: typeCount,
      topPerks: perks.slice(0, perkCount),
      perkCount,
    },
  }) as unknown as CompanyWithProfile

// In the first row both lists just fit, so no hint appears. In the second, five types less the
// three shown give "+2", and six perks less the five shown give "+1".
test.each([
  [3, 5, []],
  [5, 6, ["+2", "+1"]],
])("of %i employment types and %i perks, counts those that it has no room for", (types, perkCount, hints) => {
  showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={store}>
        <CompanyCard company={companyWith(types, perkCount)} />
      </RootStoreProvider>
    </ThemeWrapper>
  ))
  // Line breaks are dropped without a space in their place.
  screen.getByText("Moneyforplans")
  expect(screen.queryAllByText(/^\+\d/).map(({ props }) => props.children)).toEqual(hints)
  expect(screen.getAllByText(/^(Full-time|Part-time|Summer job|Thesis|Internship)$/)).toHaveLength(3)
  expect(screen.getAllByText("✨")).toHaveLength(5)
})

// The last row shows that empty contact details count as none at all.
test.each([
  ["a stranger", { following: false, isConnected: false }, {}, "connect plus share"],
  [
    "one that the student knows",
    { following: true, isConnected: true },
    { website: "bank.test", email: "jobs@bank.test" },
    "disconnect x-mark share globe-alt envelope",
  ],
  ["one with empty details", {}, { website: "", email: "" }, "connect plus share"],
])("offers what can be done with %s", (_, fields, contact, icons) => {
  const { result } = renderHookInScreen(
    () => useCompanyActions({ ...companyWith(1, 1), ...fields } as CompanyWithProfile, contact),
    { wrapper: ({ children }) => <RootStoreProvider value={store}>{children}</RootStoreProvider> },
  )
  // The icons stand for the actions, so this checks their order as well.
  expect(result.current.map(({ icon }) => icon).join(" ")).toBe(icons)
})
