/*
 * Shows badges, status lines, a counter, a timeline and alerts in their variants. The first
 * sections are the product of the variant and size lists, so a value added there appears by
 * itself. Two pieces of state make the page respond: the filters that are left and the count.
 */
import { useState } from "react"
import { Alert, Badge, Box, Separator, Status, Text, TimelineEllipse } from "@/components/ComponentsIndex"
import { Counter } from "@/components/counter/Counter"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * `as const` keeps the literal types, so that the mapped values fit the props of `Badge`; a plain
 * array would widen them to `string`.
 */
const badgeVariants = ["primary", "secondary", "tertiary"] as const
const badgeSizes = ["sm", "md", "lg"] as const
const statusVariants = ["information", "success", "warning", "alert"] as const
/**
 * Each place is at once the React key, the label and what deletion compares, so the names must
 * differ from one another.
 */
const places = ["Stockholm", "Göteborg", "Malmö"]

export const Badges = () => {
  // Starts with all places. Deleting `Malmö` sets a new array with the other two and leaves
  // `places` untouched; a deleted badge returns only when the page is mounted again.
  const [filters, setFilters] = useState(places)
  // The handlers add or take away one and set no limits of their own. The second counter is
  // disabled and gets neither a count nor handlers.
  const [count, setCount] = useState(1)
  return (
    <Page>
      {badgeVariants.map((variant) => (
        <Section key={variant} title={variant}>
          {badgeSizes.map((size) => (
            <Badge key={size} variant={variant} size={size} label="Sold out" />
          ))}
          <Badge variant={variant} icon="ticket" label="12 left" />
        </Section>
      ))}
      <Section title="filters">
        {filters.map((place) => (
          <Badge
            key={place}
            variant="tertiary"
            label={place}
            onDelete={() => setFilters(filters.filter((other) => other !== place))}
          />
        ))}
        <Badge label="A label that is much longer than the row it stands in, and ends early" flexShrink={1} />
      </Section>
      <Section title="status">
        {statusVariants.map((variant) => (
          <Status key={variant} variant={variant} text={variant} />
        ))}
        <Status removeDot text="Without a dot" />
        <Status
          multiline
          variant="warning"
          text="Your membership ends on Friday. Renew it to keep the student prices at all events."
        />
      </Section>
      <Section title="counter">
        <Counter
          count={count}
          onIncrement={() => setCount(count + 1)}
          onDecrement={() => setCount(count - 1)}
        />
        <Counter disabled />
        <Box marginLeft="contentMarginLg">
          <Text text="10:00 Doors open" variant="bodySm" />
          <TimelineEllipse marginLeft="containerPaddingSm" marginTop="relatedContentMargin" />
          <Text text="03:00 Last dance" variant="bodySm" />
        </Box>
        <Separator vertical length={64} />
      </Section>
      <Separator marginBottom="contentMarginMd" />
      <Box gap="relatedContentMargin">
        <Alert status="done" textOnDone="Your password has been changed." />
        <Alert status="error" textOnError="That e-mail address is already in use. Try to sign in instead." />
      </Box>
    </Page>
  )
}
