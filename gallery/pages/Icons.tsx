/*
 * Draws the glyphs twice, outlined and solid, then the social icons and the spinner. The names are
 * read from glyphMap and socialTypes, so a new entry there appears without a change here.
 */
import { Icon, Spinner } from "@/components/ComponentsIndex"
import { glyphMap, type GlyphName } from "@/components/icon/glyphMap"
import { socialTypes } from "@/models/value/socialType"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * Object.keys is typed as string[], so the cast is needed before a name can be passed on as a
 * GlyphName.
 */
const names = Object.keys(glyphMap) as GlyphName[]

export const Icons = () => (
  <Page>
    <Section title="outline">
      {names.map((name) => (
        <Icon key={name} name={name} />
      ))}
    </Section>
    <Section title="solid">
      {names.map((name) => (
        <Icon key={name} name={name} solid color="accentPrimary" />
      ))}
    </Section>
    <Section title="social">
      {socialTypes.map((name) => (
        <Icon key={name} name={name} size={40} />
      ))}
    </Section>
    <Section title="spinner">
      <Spinner />
      <Spinner size="large" color="accentPrimary" />
    </Section>
  </Page>
)
