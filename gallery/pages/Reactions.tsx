/*
 * Renders groups of emotions in two sizes and then the interaction bar in several setups, one to a
 * section. The reactions are borrowed from the sample comments, and everything sits within one
 * reaction state. The other actions do nothing, as the page is about how the bars look.
 */
import {
  Box,
  EmotionGroup,
  InteractionBar,
  ReactionStateProvider,
  useReactionState,
} from "@/components/ComponentsIndex"
import type { InteractionBarProps } from "@/components/interaction-bar/InteractionBar"
import { comments } from "../samples/comments"
import { Page } from "./Page"
import { Section } from "./Section"

const doNothing = () => {}
const none = comments.plain.reactions
const some = comments["from a department"].reactions
/**
 * The base for the comment buttons: the entries below spread it and replace only the count, which
 * keeps the handler.
 */
const replies = { count: 3, onPress: doNothing }

/**
 * Each key becomes a section title. The comment counts 3, 0 and 1 cover the plural, the empty and
 * the singular case, and a prop that is left out shows the bar without that part.
 */
const bars: Record<string, InteractionBarProps> = {
  "of a comment": { reactions: some },
  "of a post": { reactions: some, comments: replies, onShare: doNothing },
  "of a new post": { reactions: none, comments: { ...replies, count: 0 }, onShare: doNothing },
  "with one comment": { reactions: none, comments: { ...replies, count: 1 }, onShare: doNothing },
  "without reactions": { onShare: doNothing, bookmark: { toggle: doNothing, isToggled: true } },
}

export const Reactions = () => (
  <ReactionStateProvider value={useReactionState()}>
    <Page>
      <Section title="emotions">
        <EmotionGroup reactions={some} />
        <EmotionGroup reactions={some} size={44} />
      </Section>
      {Object.entries(bars).map(([title, bar]) => (
        <Section key={title} title={title}>
          <Box width="100%">
            <InteractionBar {...bar} />
          </Box>
        </Section>
      ))}
    </Page>
  </ReactionStateProvider>
)
