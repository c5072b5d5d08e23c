/*
 * Lays out text components with content that strains them: paragraphs with links, and strings with
 * no space to break at. One page sends the unbroken strings through a comment card, a list item
 * and a code box. The other sets long, clamped and short texts beside bare see-more buttons, and
 * logs expanding, contracting and pressing at its foot in the order the events arrive.
 */
import { useState } from "react"
import { Body, CommentCard, ExpandableText, ListItem, Text } from "@/components/ComponentsIndex"
import { SeeMore } from "@/components/text/SeeMore"
import { OfferCodeBox } from "@/screens/offer/code/OfferCodeBox"
import { comments } from "../samples/comments"
import { Page } from "./Page"
import { Section } from "./Section"

const long = `Välkommen till vårbalen! Doors open at 18:00 and dinner is served at 19:00. 🎉

Read more on www.kivo.test/spring-ball/ or write to ball@kivo.test. Bring your student card: without it there is no way in, whatever your ticket says. The cloakroom costs 20 kr, and takes cards only.

Last year's pictures: https://pictures.kivo.test/2025.`

/**
 * The repeated part alone is 9 × 12 = 108 characters without a space, so a row that breaks only at
 * spaces would overflow.
 */
const address = `https://www.kivo.test/${"spring-ball-".repeat(9)}`

export const LongWords = () => (
  <Page>
    <CommentCard comment={comments["with a long link"]} toasterHost="none" />
    <ListItem icon="map-pin" title="Address" subtitle={address} subtitleUrl={address} />
    <OfferCodeBox text={"SPRINGBALL".repeat(6)} />
  </Page>
)

export const LongTexts = () => {
  const [log, setLog] = useState<string[]>([])
  // Returns a handler instead of logging at once, so note("more") can be called while rendering.
  // The updater form appends to the latest lines, so two events before the next render are both
  // kept.
  const note = (text: string) => () => setLog((lines) => [...lines, text])
  return (
    <Page>
      <Section title="body">
        <Body testID="body" width="100%" text={long} onExpand={note("more")} onContract={note("less")} />
      </Section>
      <Section title="three lines, small">
        <Body width="100%" text={long} numberOfLines={3} variant="bodySm" color="textSecondary" />
      </Section>
      <Section title="fits">
        <ExpandableText testID="short" width="100%">
          Two lines at the most.
        </ExpandableText>
      </Section>
      <Section title="see more">
        <SeeMore onPress={note("pressed")} />
        <SeeMore all chevron onPress={note("pressed")} />
        <SeeMore seeLess variant="bodySm" onPress={note("pressed")} />
      </Section>
      <Text testID="log" text={log.join(", ")} />
    </Page>
  )
}
