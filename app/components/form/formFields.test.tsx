/*
 * Runs the form's field components against one yup schema in a real react-hook-form form. The draw
 * helper mounts the fields and returns functions that validate, submit and read values. The tests
 * cover when errors appear and go, whether the form or the caller hears of a change first, and how
 * a checkbox group keeps its boxes and its "Select all" in step.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { act, render, screen, userEvent } from "@testing-library/react-native"
import type { ReactNode } from "react"
import { FormProvider, useForm, type UseFormReturn } from "react-hook-form"
import { boolean, object, string } from "yup"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { CheckboxGroup } from "../checkbox/CheckboxGroup"
import { checkboxGroupSchema } from "../checkbox/checkboxGroupSchema"
import { FormCheckbox } from "../checkbox/FormCheckbox"
import { FormRadioGroup } from "../radio/FormRadioGroup"
import { FormSelect } from "../select/FormSelect"
import { ThemeWrapper } from "../ThemeWrapper"
import { FormField } from "./FormField"

type Form = UseFormReturn<Record<string, unknown>>

const kinds = ["full", "part", "summer"]
/**
 * One schema serves all the tests, so submitting a single drawn field also fails on the others;
 * the tests look only for the message of the field they draw.
 */
const schema = object({
  name: string().min(3, "name error"),
  terms: boolean().oneOf([true], "terms error"),
  place: string().oneOf(["home"], "place error"),
  level: string().oneOf(["Master"], "level error"),
  kinds: checkboxGroupSchema(kinds),
  sizes: checkboxGroupSchema(["2-10"]),
})
const noKinds = { full: false, part: false, summer: false }
/**
 * Each value here breaks its rule: "A" is shorter than 3 characters, for one, and no kind is
 * ticked.
 */
const badValues = { name: "A", terms: false, place: "campus", level: "Bachelor", kinds: noKinds }

const draw = (fields: ReactNode, defaultValues: Record<string, unknown> = badValues) => {
  // Filled on each render, so the functions returned below use the form of the latest render.
  const held = {} as { form: Form }
  const Screen = () => {
    held.form = useForm({ defaultValues, resolver: yupResolver(schema) as never })
    return (
      <ThemeWrapper>
        <FormProvider {...held.form}>{fields}</FormProvider>
      </ThemeWrapper>
    )
  }
  showTestScreen(Screen)
  return {
    // Runs the rules without counting as a submission, which is what tells the two moments for
    // showing errors apart.
    validate: () => act(async () => void (await held.form.trigger())),
    // The empty handler is enough, because the tests are after the errors that a submission brings
    // out.
    submit: () => act(() => held.form.handleSubmit(() => {})()),
    value: (name: string) => held.form.getValues(name),
  }
}

const places = [
  { value: "campus", label: "Campus" },
  { value: "home", label: "Home" },
]
const toOption = (text: string) => ({ label: text, resolver: text })
const levelSelect = <FormSelect name="level" data={["Bachelor", "Master"]} optionExtractor={toOption} />
const kindsGroup = <CheckboxGroup name="kinds" fields={kinds.map((kind) => ({ name: kind, label: kind }))} />

// The last column says whether the error shows on validation alone. It is true for the radio group
// and the select; the others hold it back until the form has been submitted.
test.each<[string, () => ReactNode, string, boolean]>([
  ["text", () => <FormField name="name" />, "name error", false],
  ["checkbox", () => <FormCheckbox name="terms" />, "terms error", false],
  ["checkbox group", () => kindsGroup, "At least one required", false],
  [
    "checkbox group that is named by numbers",
    () => <CheckboxGroup name="sizes" fields={[{ name: "2-10", label: "2-10" }]} />,
    "At least one required",
    false,
  ],
  ["radio group", () => <FormRadioGroup name="place" options={places} />, "place error", true],
  ["select", () => levelSelect, "level error", true],
])("shows the error of a %s when it is due", async (_, drawField, error, isShownBeforeSubmit) => {
  const { validate, submit } = draw(drawField())
  // Makes sure that the message comes from validation and wasn't there from the start.
  expect(screen.queryByText(error)).toBeNull()
  await validate()
  expect(screen.queryByText(error) !== null).toBe(isShownBeforeSubmit)
  await submit()
  screen.getByText(error)
})

test("drops the error of a text as soon as it is mended", async () => {
  const { submit } = draw(<FormField name="name" label="Name" />)
  await submit()
  // Typing adds to the "A" already there, which makes "Ada": 3 characters, just enough for the
  // rule.
  await userEvent.type(screen.getByLabelText("Name"), "da")
  expect(screen.queryByText("name error")).toBeNull()
})

describe("the order of handlers", () => {
  // Shared by the cases below, so each one empties it before it draws.
  const steps: string[] = []
  let value = (_name: string): unknown => undefined
  // Reads the form's value at the moment the handler runs. The note holds the new value if the
  // form was updated first, and the old one if the caller was told first: "place is campus" after
  // pressing Home.
  const note = (name: string) => () => steps.push(`${name} is ${value(name)}`)

  test.each<[string, () => ReactNode, () => Promise<void>, string]>([
    [
      "text field: form first",
      () => <FormField name="name" label="Name" onChangeText={note("name")} />,
      () => userEvent.paste(screen.getByLabelText("Name"), "Ada"),
      "name is Ada",
    ],
    [
      "checkbox: form first",
      () => <FormCheckbox name="terms" label="Terms" onValueChange={note("terms")} />,
      () => userEvent.press(screen.getByRole("checkbox")),
      "terms is true",
    ],
    [
      "radio group: caller first",
      () => <FormRadioGroup name="place" options={places} onValueChange={note("place")} />,
      () => userEvent.press(screen.getByRole("radio", { name: "Home" })),
      "place is campus",
    ],
    [
      "select: form first",
      () => (
        <FormSelect
          name="level"
          data={["Bachelor", "Master"]}
          optionExtractor={toOption}
          onValueChange={note("level")}
        />
      ),
      () => userEvent.press(screen.getByRole("radio", { name: "Master" })),
      "level is Master",
    ],
  ])("%s", async (_, drawField, change, step) => {
    // Must come before the change; the line after it points value at this case's form, which note
    // then reads.
    steps.length = 0
    ;({ value } = draw(drawField()))
    await change()
    // Comparing the whole list also catches a handler that is called twice.
    expect(steps).toEqual([step])
  })
})

describe("a checkbox group", () => {
  // Looked up anew on each call, so an assertion after a press sees the box as it is then.
  const all = () => screen.getByRole("checkbox", { name: "Select all" })
  const pressed = (name: string) => userEvent.press(screen.getByRole("checkbox", { name }))

  test("selects all from some, then none", async () => {
    // One of three boxes is ticked, which is neither all nor none, so "Select all" starts out
    // partially checked.
    const { value } = draw(kindsGroup, { kinds: { ...noKinds, part: true } })
    expect(all()).toBePartiallyChecked()
    await userEvent.press(all())
    expect(value("kinds")).toEqual({ full: true, part: true, summer: true })
    expect(all()).toBeChecked()
    expect(screen.getByRole("checkbox", { name: "summer" })).toBeChecked()
    // Now that all three are ticked, the same press clears them instead.
    await userEvent.press(all())
    expect(value("kinds")).toEqual(noKinds)
  })

  // Both ways of ticking have to run the rule again after a failed submission, not just change the
  // value.
  test.each(["a single box", "all at once"])("is checked anew by %s", async (boxes) => {
    const { submit } = draw(kindsGroup)
    await submit()
    screen.getByText("At least one required")
    if (boxes === "all at once") await userEvent.press(all())
    else await pressed("full")
    expect(screen.queryByText("At least one required")).toBeNull()
  })

  test("starts from the boxes' own defaults", () => {
    // Leaves full unticked and ticks the other two, while the form itself has no values: a partial
    // state can then only come from the fields' defaults.
    const fields = kinds.map((kind) => ({ name: kind, label: kind, defaultValue: kind !== "full" }))
    draw(<CheckboxGroup name="kinds" fields={fields} />, {})
    expect(all()).toBePartiallyChecked()
  })

  test("drops the entries that it doesn't list", async () => {
    // The entry old is ticked but has no box. The group still counts as having none selected, so
    // the press selects all three, and old must be gone from the result.
    const { value } = draw(kindsGroup, { kinds: { old: true, full: false } })
    await userEvent.press(all())
    expect(value("kinds")).toEqual({ full: true, part: true, summer: true })
  })
})

// Guards against a row that keeps the checked state of the field it showed before, as can happen
// when a list reuses its rows.
test("a reused checkbox row shows the value of its new field", async () => {
  const Row = ({ name }: { name: string }) => {
    const form = useForm({ defaultValues: { a: true, b: false } })
    return (
      <FormProvider {...form}>
        <FormCheckbox name={name} label="row" />
      </FormProvider>
    )
  }
  render(<Row name="a" />, { wrapper: ThemeWrapper })
  expect(screen.getByRole("checkbox")).toBeChecked()
  // The same component in the same place is updated rather than mounted again, so the form lives
  // on and only the name changes, from a field that is true to one that is false.
  screen.rerender(<Row name="b" />)
  expect(screen.getByRole("checkbox")).not.toBeChecked()
})
