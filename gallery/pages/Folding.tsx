/*
 * Shows components that fold or list details: rows, an expandable row, a group of badges with a
 * peek height, questions and an accordion. Most of it is static markup with fixed texts. The
 * badges are the exception, as each group can change its number of items while mounted, which lets
 * one see how the expandable part reacts to content that grows or shrinks.
 */
import { useState } from "react"
import {
  Badge,
  Box,
  Button,
  Expandable,
  ExpandableListItem,
  Faq,
  Link,
  ListItem,
  Text,
} from "@/components/ComponentsIndex"
import { DetailAccordionItem } from "@/modules/ModulesIndex"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * Eight names, from which Badges makes sixteen. They have to be unique, since the results serve as
 * React keys.
 */
const subjects = [
  "Mathematics",
  "Physics",
  "Chemistry",
  "Biology",
  "Law",
  "Economics",
  "Medicine",
  "Art history",
]

/**
 * The middle question is long enough to wrap, next to two short ones, so the layout of a row can
 * be compared.
 */
const questions = [
  { question: "Is there a cloakroom?", answer: "Yes, by the entrance. It costs 20 kr." },
  {
    question: "May I bring a friend from another university, or somebody who doesn't study at all?",
    answer: "",
  },
  {
    question: "When do the doors close?",
    answer: "At one o'clock. Nobody is let in after that, whatever their reason.",
  },
]

const press = () => {}

/**
 * Used twice below, with 2 and 12. Each use has its own isFull, and count is part of the testID,
 * so they can be told apart as badges-2 and badges-12.
 */
const Badges = ({ count }: { count: number }) => {
  const [isFull, setIsFull] = useState(false)
  // Each subject is followed by its applied form, and the list is then cut. A count of 2 gives
  // "Mathematics" and "Applied mathematics", and 12 gives the first six subjects in both forms.
  // When isFull is set, the limit is 16, which is the whole list; more subjects would need a
  // higher number here.
  const names = subjects
    .flatMap((name) => [name, `Applied ${name.toLowerCase()}`])
    .slice(0, isFull ? 16 : count)
  // The button sits outside the expandable part, so it can be reached whether the badges are
  // folded or not.
  return (
    <Box width="100%" testID={`badges-${count}`}>
      <Expandable.ViewAll peekHeight={66} flexDirection="row" flexWrap="wrap" gap="relatedContentMargin">
        {names.map((name) => (
          <Badge key={name} label={name} />
        ))}
      </Expandable.ViewAll>
      <Button size="s" text="Change" marginTop="contentMarginXs" onPress={() => setIsFull(!isFull)} />
    </Box>
  )
}

/**
 * Keeps no state itself, so pressing Change redraws only the group of badges it belongs to.
 */
export const Folding = () => (
  <Page>
    <Section title="rows">
      <Box width="100%" gap="relatedContentMarginLg">
        <ListItem icon="clock" title="Today, 18:00 to 01:00" />
        <ListItem icon="map-pin" title="Kårhuset" subtitle="Chalmersplatsen 1, 412 58 Göteborg" />
        <ListItem icon="globe-alt" title="chalmers.test" titleUrl="https://chalmers.test" />
        <ListItem
          icon="link"
          title="Programme"
          subtitle="chalmers.test/programme"
          subtitleUrl="https://chalmers.test"
        />
        <ListItem icon="ticket" title="Tickets" subtitle="Show the terms" onSubtitlePress={press} />
        <ListItem icon="users" title="Loading" loading />
        <ExpandableListItem icon="calendar" title="Opening hours" subtitle="Open now" alignChildrenWithTitles>
          <Text variant="bodySm" text="Monday to Friday 9 to 17" />
          <Link url="https://chalmers.test/hours" variant="bodySm" />
        </ExpandableListItem>
      </Box>
    </Section>
    <Section title="shorter than its peek">
      <Badges count={2} />
    </Section>
    <Section title="taller than its peek">
      <Badges count={12} />
    </Section>
    <Section title="questions">
      <Faq items={questions} width="100%" />
    </Section>
    <Section title="accordion">
      <Box width="100%">
        <DetailAccordionItem title="What is included">
          <Text text="Dinner, a song book, and the party afterwards." />
        </DetailAccordionItem>
        <DetailAccordionItem title="Terms">
          <Text text="Tickets can be transferred until noon on the same day." />
        </DetailAccordionItem>
      </Box>
    </Section>
  </Page>
)
