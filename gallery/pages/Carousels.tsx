/*
 * Shows the carousel with cards, then empty, loading and failed. The first one is driven by
 * `useRondella`, whose ref and handlers are passed on to the list; the others get an empty array
 * and no renderer, so they show only what the carousel draws in place of cards.
 */
import { Box, Carousel, CarouselCard, useRondella } from "@/components/ComponentsIndex"
import { spacing } from "@/theme/ThemeIndex"
import { sampleImages } from "../samples/images"
import { Page } from "./Page"
import { Section } from "./Section"

const cards = [
  {
    key: "welcome",
    title: "Welcome party at the student union",
    subtitle: "Chalmers studentkår",
    icon: "ticket",
  },
  { key: "coffee", title: "Coffee", subtitle: "Free every Tuesday morning, and some Thursdays as well" },
  { key: "sailing", title: "Sailing weekend", subtitle: "Sailing club", icon: "bookmark" },
  { key: "talk", title: "Career talk", subtitle: "Office" },
  { key: "none", title: "Without a picture", subtitle: "Nor an avatar" },
] as const

/**
 * Only some cards have an `icon`, so the `in` check is needed before TypeScript lets it be read.
 */
const drawCard = ({ item, index }: { item: (typeof cards)[number]; index: number }) => {
  // Pictures are matched to cards by position. Past the end of the samples this is `undefined`,
  // hence the `?.` below.
  const image = sampleImages[index]
  const icon =
    "icon" in item ? { name: item.icon, iconColorOverride: "accentSecondary" as const, size: 20 } : undefined
  // The card with the key `none` drops picture and avatar, whatever sample stands at its index.
  const hasPicture = item.key !== "none"
  return (
    <CarouselCard
      title={item.title}
      subtitle={item.subtitle}
      icon={icon}
      image={hasPicture ? image?.get("md") : undefined}
      avatar={hasPicture ? image?.get("sm") : undefined}
      onPress={() => {}}
    />
  )
}

/**
 * The padding makes up for the negative margin of the box around the list: the list reaches
 * further out on both sides, yet its first card starts where it would have without either.
 */
const contentStyle = { paddingHorizontal: spacing.screenPadding, gap: spacing.relatedContentMarginLg }

export const Carousels = () => {
  const rondella = useRondella<(typeof cards)[number]>()
  // The ref is taken out because it goes to `ref`, while the remaining values are spread as props.
  const { listRef, ...handlers } = rondella
  return (
    <Page>
      <Section title="goes on by itself">
        <Box flex={1} style={{ marginHorizontal: -spacing.screenPadding }}>
          <Carousel
            ref={listRef}
            {...handlers}
            data={cards}
            renderItem={drawCard}
            contentContainerStyle={contentStyle}
          />
        </Box>
      </Section>
      <Section title="empty">
        <Carousel data={[]} renderItem={null} style={{ width: "100%" }} />
        <Carousel data={[]} renderItem={null} placeholderTx="profile-screen.saved-activities.placeholder" />
      </Section>
      <Section title="loading">
        <Carousel data={[]} renderItem={null} status="pending" />
      </Section>
      <Section title="failed to load">
        <Carousel data={[]} renderItem={null} status="error" retry={() => {}} />
      </Section>
    </Page>
  )
}
