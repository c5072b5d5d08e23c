/*
 * Checks which option is found for a value: an item goes through the extractor, listed or not, and
 * anything else is compared strictly with the resolvers in the list.
 */
import { getSelectedOption } from "./getSelectedOption"

const semesters = [
  { key: 1, name: "Autumn" },
  { key: 2, name: "Spring" },
]
/**
 * For a bare resolver such as 1, both fields read as undefined, so there is no resolver of its own
 * and the list is searched.
 */
const extract = ({ key, name }: { key: number; name: string }) => ({ label: name, resolver: key })

test.each([
  ["an item", semesters[1], "Spring"],
  ["an item that is not listed", { key: 9, name: "Exchange" }, "Exchange"],
  ["a resolver", 1, "Autumn"],
  ["a resolver of the wrong type", "1", undefined],
  ["an unknown resolver", 3, undefined],
  ["nothing", null, undefined],
  ["zero", 0, undefined],
])("finds the option of %s", (_, value, label) => {
  expect(getSelectedOption(value, semesters, extract)?.label).toBe(label)
})
