/*
 * Shows single-line inputs, text areas, reply fields and search fields in their various states.
 * Fields with a setter are controlled by local state, and the others show a fixed look or are left
 * without a value from the page. What the search fields report is collected in a log and printed
 * below them, so that the order of their callbacks can be read on the page.
 */
import { useRef, useState } from "react"
import { Box, Button, ChatField, Input, SearchField, Text } from "@/components/ComponentsIndex"
import { InputArea } from "@/components/input/InputArea"
import type { SearchFieldHandle } from "@/components/input/SearchField"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * Stands in where the apply button needs a handler but nothing should happen.
 */
const press = () => {}

export const Fields = () => {
  const [name, setName] = useState("Ada Lovelace")
  // Also decides whether the code can be applied: the button is disabled as long as this is empty,
  // and one typed character enables it.
  const [code, setCode] = useState("")
  const [about, setAbout] = useState("Second year, likes sailing and bad coffee.")
  const [reply, setReply] = useState("")
  // Only grows, as note appends and nothing empties it, so the text shows the callbacks since the
  // page was mounted.
  const [log, setLog] = useState<string[]>([])
  const [isLoading, setIsLoading] = useState(false)
  // Gives the Cancel button a way to clear the first search field from outside. The optional call
  // there does nothing while the field isn't mounted.
  const search = useRef<SearchFieldHandle>(null)
  // Takes the kind first and returns the handler for the text, so note("search") can be passed
  // directly as onSearch. Called with "ada", it appends search "ada". The update builds on the
  // previous lines rather than on log, so two callbacks in the same event are both kept.
  const note = (kind: string) => (text: string) => setLog((lines) => [...lines, `${kind} "${text}"`])

  return (
    <Page>
      <Section title="one line">
        <Box width="100%" gap="contentMarginSm">
          <Input label="Name" value={name} onChangeText={setName} helperText="As on your student card" />
          <Input label="E-mail" keyboardType="email-address" autoComplete="email" />
          <Input label="Password" secureTextEntry error="At least 8 characters" />
          <Input placeholder="Without a label" icon="user" />
          <Input label="Union" value="Chalmers studentkår" disabled trailingIcon="lock-closed" />
          <Input
            label="Discount code"
            value={code}
            onChangeText={setCode}
            applyButton={{ onPress: press, disabled: !code }}
          />
          <Input label="Discount code" value="SPRING" applyButton={{ onPress: press, loading: true }} />
          <Input label="Loading" trailingIcon="check" loading={isLoading} />
          <Button size="s" text="Toggle loading" onPress={() => setIsLoading((before) => !before)} />
        </Box>
      </Section>
      <Section title="several lines">
        <Box width="100%" gap="contentMarginSm">
          <InputArea label="About you" value={about} onChangeText={setAbout} />
          <InputArea label="Allergies" error="Tell the kitchen, please" />
        </Box>
      </Section>
      <Section title="reply">
        <Box width="100%" gap="contentMarginSm">
          <ChatField value={reply} onChangeText={setReply} placeholder="Write a reply" />
          <ChatField disabled placeholder="Replies are closed" />
        </Box>
      </Section>
      <Section title="search">
        <Box width="100%" gap="contentMarginSm">
          <SearchField
            ref={search}
            placeholderTx="generic.search-field-placeholder"
            onDirty={note("dirty")}
            onSearch={note("search")}
            onClear={() => note("clear")("")}
          />
          <SearchField
            placeholder="Searches elsewhere"
            onPress={(event) => {
              // Called on the event synchronously, before the press is logged. This field has no
              // onSearch or onDirty, so the press is the one thing it adds to the log.
              event.disableDefault()
              note("press")("")
            }}
          />
          <Button size="s" text="Cancel" onPress={() => search.current?.clear()} />
          <Text testID="log" variant="bodySm" text={log.join(", ")} />
        </Box>
      </Section>
    </Page>
  )
}
