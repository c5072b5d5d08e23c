/*
 * Shows a whole form, with text fields, a select, radio buttons and checkboxes, validated by one
 * schema. The fields get the form from FormProvider and find their value by name. Pressing Send
 * runs the schema first, and only values that pass reach the text at the bottom, as JSON.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { useState } from "react"
import { FormProvider, useForm } from "react-hook-form"
import { boolean, object, string } from "yup"
import {
  Button,
  CheckboxGroup,
  checkboxGroupSchema,
  FormCheckbox,
  FormField,
  FormRadioGroup,
  FormSelect,
  Text,
} from "@/components/ComponentsIndex"
import { Page } from "./Page"

/**
 * Used in three places that must agree: the schema, the default values and the checkbox fields.
 * Adding a type here extends all of them.
 */
const jobTypes = ["Full time", "Part time", "Summer job", "Thesis", "Internship"]
const levels = ["Bachelor", "Master", "Doctor"]

/**
 * The keys have to match the name of each field and the keys of defaultValues. An about text of 9
 * characters is refused and one of 10 passes. For terms, oneOf([true]) rejects false, which a
 * plain boolean would accept.
 */
const schema = object({
  name: string().required("Tell us your name"),
  about: string().min(10, "At least 10 characters"),
  level: string().required("Choose one"),
  place: string().required("Choose one"),
  jobTypes: checkboxGroupSchema(jobTypes),
  terms: boolean().oneOf([true], "Needed to go on"),
})

export const Forms = () => {
  // Changes only after a successful validation, so a later failed attempt leaves the previous
  // result on the page.
  const [sent, setSent] = useState("")
  // Each field has a starting value. For jobTypes that is an object with one flag per type, {
  // "Full time": false, "Part time": false, ... }, keyed by the same strings that name the
  // checkboxes.
  const form = useForm({
    resolver: yupResolver(schema),
    defaultValues: {
      name: "",
      about: "",
      level: "",
      place: "",
      jobTypes: Object.fromEntries(jobTypes.map((type) => [type, false])),
      terms: false,
    },
  })

  return (
    <Page>
      <FormProvider {...form}>
        <FormField name="name" label="Name" marginBottom="contentMarginSm" />
        <FormField name="about" label="About you" multiline marginBottom="contentMarginSm" />
        <FormSelect
          name="level"
          label="Level"
          headerText="Level"
          data={levels}
          optionExtractor={(level) => ({ label: level, resolver: level })}
          marginBottom="contentMarginSm"
        />
        <FormRadioGroup
          name="place"
          title="Where"
          options={[
            { value: "here", label: "On campus" },
            { value: "home", label: "From home" },
          ]}
        />
        <CheckboxGroup
          name="jobTypes"
          title="Kinds of work"
          fields={jobTypes.map((type) => ({ name: type, label: type }))}
        />
        <FormCheckbox name="terms" label="I agree to the terms" marginBottom="contentMarginSm" />
        <Button text="Send" onPress={form.handleSubmit((values) => setSent(JSON.stringify(values)))} />
        <Text testID="sent" variant="bodySm" text={sent} />
      </FormProvider>
    </Page>
  )
}
