/*
 * Checks the two flat lists that the store makes of its categories, one for browsing and one for
 * searching, along with the places of the category headers in each.
 */
import { subjectAreaCategoryMapper } from "@/services/api/categories/subjectAreaCategoryMapper"

import { SubjectAreaStoreModel } from "./SubjectAreaStoreModel"

/**
 * The name doubles as the key. The map in the store below uses it too, as its keys must equal the
 * identifiers.
 */
const category = (name: string, ...areas: string[]) =>
  subjectAreaCategoryMapper({
    subjectAreaCategoryKey: name,
    name,
    subjectAreas: areas.map((area) => ({ subjectAreaKey: area, name: area })),
  })

/**
 * Technology comes before Arts, so the alphabetical order expected below can only come from
 * sorting.
 */
const createStore = () =>
  SubjectAreaStoreModel.create({
    subjectAreaCategories: {
      Technology: category("Technology", "Physics", "Computer science", "Life science"),
      Arts: category("Arts", "Music", "Art history", "The science of dance"),
    },
  })

const names = (items: readonly (string | { name: string })[]) =>
  items.map((item) => (typeof item === "string" ? item : item.name))

test("categories fold out in the list to browse, and their places follow", () => {
  const store = createStore()
  expect(names(store.categorizedSubjectAreaList)).toEqual(["Arts", "Technology"])

  store.subjectAreaCategories.get("Arts")?.toggleShowSubjectAreas()
  expect(names(store.categorizedSubjectAreaList)).toEqual([
    ...["Arts", "Art history", "Music", "The science of dance"],
    "Technology",
  ])
  // Arts stands at 0 with its three areas at 1 to 3, which puts Technology at 4.
  expect(store.categoryIndices).toEqual([0, 4])
})

// The fake header takes place 0, so Arts is at 1, its one match at 2 and Technology at 3. A search
// without matches keeps the fake header, but an empty text gives an empty list.
test.each([
  [
    "SCIENCE",
    ["FAKE_HEADER", "Arts", "The science of dance", "Technology", "Computer science", "Life science"],
    [1, 3],
  ],
  ["zoology", ["FAKE_HEADER"], []],
  ["", [], []],
])('a search for "%s" finds whatever holds the text, below its category', (text, result, indices) => {
  const store = createStore()
  store.searchSubjectAreas(text)
  expect(names(store.subjectAreaSearch.result)).toEqual(result)
  expect(store.subjectAreaSearch.categoryIndices).toEqual(indices)
})
