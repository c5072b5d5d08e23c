/*
 * Puts a store's entity into a form field and checks that the field gives back the very same
 * object, with its views still working.
 */
import { act, renderHook } from "@testing-library/react-native"
import { type IAnyModelType, types } from "mobx-state-tree"
import { useController, useForm } from "react-hook-form"
import { holdByReference } from "./holdByReference"

/**
 * `types.late` delays the lookup, because `School` refers to itself before its own definition is
 * complete.
 */
const School = types
  .model("School", { key: types.identifier, twin: types.reference(types.late((): IAnyModelType => School)) })
  .views((self) => ({
    get label() {
      return `School ${self.key}`
    },
  }))
const Schools = types.model({ byKey: types.map(School) })

test("a form holds a store's entity itself, whatever it refers to", async () => {
  // Each twin names the other, so following references from either leads back to it.
  const schools = Schools.create({ byKey: { a: { key: "a", twin: "b" }, b: { key: "b", twin: "a" } } })
  const { result } = renderHook(() => {
    const { control } = useForm<{ school: unknown }>()
    return useController({ name: "school", control }).field
  })
  await act(async () => result.current.onChange(holdByReference(schools.byKey.get("a"))))
  expect(result.current.value).toBe(schools.byKey.get("a"))
  expect(schools.byKey.get("a")?.label).toBe("School a")
})
