/*
 * Shows each button variant in the same set of states: plain, disabled, with an icon before or
 * after the text, and loading. Long labels and the two loading spinners follow in sections of
 * their own, with the default variant.
 */
import { Box, Button } from "@/components/ComponentsIndex"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * Each variant gets the same five buttons.
 */
const variants = ["primary", "secondary", "tertiary", "destructive", "light"] as const
/**
 * Shared by all the buttons, which are here to be looked at; a press changes nothing on the page.
 */
const press = () => {}

/**
 * Only `light` gets a dark background behind its buttons; for the others the colour stays
 * `undefined` and the page shows through. The long label appears at the default size and at `s`,
 * so that both can be compared.
 */
export const Buttons = () => (
  <Page>
    {variants.map((variant) => (
      <Section key={variant} title={variant}>
        <Box
          flex={1}
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          gap="relatedContentMargin"
          padding="containerPaddingSm"
          backgroundColor={variant === "light" ? "backgroundDark" : undefined}
        >
          <Button variant={variant} text="Buy ticket" onPress={press} />
          <Button variant={variant} text="Sold out" disabled onPress={press} />
          <Button variant={variant} text="Save" size="m" icon="bookmark" onPress={press} />
          <Button variant={variant} text="Follow 🎉" size="s" trailingIcon="chevron-right" onPress={press} />
          <Button variant={variant} text="Loading" size="m" loading onPress={press} />
        </Box>
      </Section>
    ))}
    <Section title="long">
      <Button
        text="Join the waiting list of the spring ball and its dinner →"
        icon="ticket"
        onPress={press}
      />
      <Button text="Join the waiting list of the spring ball and its dinner" size="s" onPress={press} />
    </Section>
    <Section title="loading">
      <Button text="Pay" loading onPress={press} />
      <Button text="Reserve" loading showClockSpinner onPress={press} />
    </Section>
  </Page>
)
