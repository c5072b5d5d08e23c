/*
 * Renders selects, checkboxes, a settings toggle, radio buttons, a detail group and a picture
 * chooser side by side, in titled sections. The live controls are driven by local state: a value
 * goes down as a prop and comes back through the setter that is passed as its callback. Controls
 * without a callback are given fixed props, so they stay in one look, such as disabled or failed.
 * The picture takes another path, since the button only starts the selection and the outcome
 * arrives later through onChange, which turns it into a line of text.
 */
import { useState } from "react"
import {
  Box,
  Button,
  DetailGroup,
  LabeledCheckbox,
  Select,
  SettingsToggle,
  Text,
} from "@/components/ComponentsIndex"
import { Checkbox } from "@/components/checkbox/Checkbox"
import { getProfilePictureSchema } from "@/components/image-select/profilePictureSchema"
import { useImageSelect } from "@/components/image-select/useImageSelect"
import { RadioGroup } from "@/components/radio/RadioGroup"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * Plain strings that become both the visible text and the stored value through toOption, so
 * renaming one also means changing any state that starts with it.
 */
const languages = ["English", "Svenska"]
const schools = ["Chalmers", "KTH", "Lunds universitet", "Uppsala universitet", "Umeå universitet", "Luleå"]
/**
 * The key is what ends up in state, while title and price are only shown. The first entry has no
 * price, so its rightLabel is undefined.
 */
const extras = [
  { key: "none", title: "No dinner" },
  { key: "meat", title: "Three courses with meat, and wine to go with each", price: "+ 450 kr" },
  { key: "vegan", title: "Vegan", price: "+ 390 kr" },
]
/**
 * Uses one string as both label and resolver, so "Svenska" becomes { label: "Svenska", resolver:
 * "Svenska" } and the selected value can be compared with the string itself.
 */
const toOption = (text: string) => ({ label: text, resolver: text })

export const Choices = () => {
  // Three values are possible here, true, false and "partial", so the type is written out;
  // inference from the starting value alone would give string.
  const [isChecked, setIsChecked] = useState<boolean | "partial">("partial")
  const [isOn, setIsOn] = useState(true)
  // Has to equal the value of one of the radio options below, here "new", for an option to match
  // at the start.
  const [sorting, setSorting] = useState("new")
  // Starts on a resolver that toOption gives for languages. This select also sets disableUnselect,
  // unlike the two below it, which start without a value.
  const [language, setLanguage] = useState<unknown>("English")
  const [school, setSchool] = useState<unknown>()
  // Holds the key of an entry in extras, such as "vegan", because the extractor below passes key
  // as the resolver.
  const [extra, setExtra] = useState<unknown>()
  const [picture, setPicture] = useState("")
  const selectImage = useImageSelect({
    schema: getProfilePictureSchema(),
    // An error takes precedence over the description of the picture. A result with fileType
    // "image/png", width 400 and height 300 gives "image/png 400×300". The fallback applies only
    // when error is null or undefined, as ?? doesn't replace other values.
    onChange: ({ base64, error }) =>
      setPicture(error ?? `${base64?.fileType} ${base64?.width}×${base64?.height}`),
  })

  // The last select has neither data nor callbacks and exists for its pending status. The row of
  // bare checkboxes repeats the same values without labels, which makes the box itself easy to
  // compare with the labelled ones above.
  return (
    <Page>
      <Section title="select">
        <Box width="100%" gap="contentMarginSm">
          <Select
            label="Language"
            headerTx="picker-header-text.language"
            data={languages}
            optionExtractor={toOption}
            selectedValue={language}
            onValueChange={setLanguage}
            disableUnselect
          />
          <Select
            label="School"
            headerText="Select school"
            data={schools}
            optionExtractor={toOption}
            selectedValue={school}
            onValueChange={setSchool}
            enableSearch
            helperText="Type a part of its name"
          />
          <Select
            label="Dinner"
            headerText="Dinner"
            data={extras}
            optionExtractor={({ key, title, price }) => ({ label: title, rightLabel: price, resolver: key })}
            selectedValue={extra}
            onValueChange={setExtra}
          />
          <Select label="Section" data={[]} optionExtractor={toOption} status="pending" />
        </Box>
      </Section>
      <Section title="checkboxes">
        <Box width="100%">
          <LabeledCheckbox label="Some of a group" value={isChecked} onValueChange={setIsChecked} />
          <LabeledCheckbox label="Checked" value helperText="With a line that helps" />
          <LabeledCheckbox
            label="I have read the terms, which are long enough to take two lines"
            error="Required"
          />
          <LabeledCheckbox label="Disabled" disabled />
          <LabeledCheckbox label="Disabled and checked" disabled value />
          <Box flexDirection="row" gap="contentMarginSm" padding="containerPaddingSm">
            <Checkbox />
            <Checkbox value="partial" />
            <Checkbox value />
            <Checkbox value="partial" disabled />
          </Box>
        </Box>
      </Section>
      <Section title="settings">
        <SettingsToggle
          width="100%"
          value={isOn}
          onToggle={() => setIsOn((before) => !before)}
          titleTx="permission.push-notifications.title"
          descriptionTx="permission.push-notifications.message"
        />
      </Section>
      <Section title="radio buttons">
        <RadioGroup
          title="Sort by"
          width="100%"
          selectedValue={sorting}
          onValueChange={setSorting}
          options={[
            { value: "new", label: "Newest first" },
            {
              value: "near",
              label: "Nearest first",
              helperText: "Asks first",
              // Cancels the default of the press and does nothing else. As the handler doesn't
              // call setSorting, the sorting can only change through onValueChange.
              onPress: (e) => e.preventDefault(),
            },
            { value: "cheap", label: "Cheapest first", helperText: "Not here", disabled: true },
          ]}
          helperText="Changes the list at once"
        />
      </Section>
      <Section title="group">
        <DetailGroup
          title="Perks"
          width="100%"
          paddingTop="containerPaddingSm"
          RightElement={<DetailGroup.ViewAll onPress={() => {}} />}
        >
          <Text text="Free coffee, and a bicycle to borrow." variant="bodySm" />
        </DetailGroup>
      </Section>
      <Section title="pictures">
        <Button text="Choose a picture" onPress={selectImage} />
        <Text testID="picture" variant="bodySm" text={picture} />
      </Section>
    </Page>
  )
}
