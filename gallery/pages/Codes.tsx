/*
 * Shows one QR code in several sizes and states, a text that is too long to encode, and the
 * brightness switch. Pressing a code that has a handler raises a counter in local state, which the
 * first section prints.
 */
import { useState } from "react"
import { QrCode, SunSwitch, Text } from "@/components/ComponentsIndex"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * Shared by the ordinary codes, so what differs between them comes from their props and not from
 * their content.
 */
const TICKET = "5b1f0c52-8d0e-4f43-9c55-2f6a3c1d7e90"

/**
 * The overlong text is 4 × 1000 = 4000 characters, above the 2953 bytes that the largest QR code
 * can hold.
 */
export const Codes = () => {
  // Both handlers add to this one count, so a press that got through on the disabled code would
  // show up in the text too.
  const [taps, setTaps] = useState(0)
  return (
    <Page>
      <Section title="ticket">
        <QrCode value={TICKET} size={240} onPress={() => setTaps(taps + 1)} />
        <Text text={`Taps: ${taps}`} />
      </Section>
      <Section title="default size, disabled, with a background">
        <QrCode value={TICKET} />
        <QrCode value={TICKET} disabled onPress={() => setTaps(taps + 1)} />
        <QrCode value={TICKET} backgroundColor="backgroundSecondary" />
      </Section>
      <Section title="too long for a code">
        <QrCode value={"long".repeat(1000)} />
      </Section>
      <Section title="brightness">
        <SunSwitch />
      </Section>
    </Page>
  )
}
