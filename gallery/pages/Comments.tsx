/*
 * Lists the sample comments as cards that share one reaction state. The scroll view reports to
 * that state's handler, and the cards get the same state through the provider.
 */
import { ScrollView } from "react-native"
import {
  Box,
  CommentCard,
  ModalHost,
  ReactionStateProvider,
  Screen,
  useReactionState,
} from "@/components/ComponentsIndex"
import { comments } from "../samples/comments"

/**
 * Links the cards to the ModalHost below; both must use the same name.
 */
const TOASTERS = "comment-toasters"

export const Comments = () => {
  // Created above the provider because the scroll view needs its handler as well.
  const state = useReactionState()
  return (
    <Screen>
      <ReactionStateProvider value={state}>
        <ScrollView onScroll={state.scrollHandler} scrollEventThrottle={16}>
          <Box gap="contentMarginSm" padding="screenPadding" style={{ minHeight: 1200 }}>
            {Object.values(comments).map((comment) => (
              <CommentCard key={comment.key} comment={comment} toasterHost={TOASTERS} />
            ))}
          </Box>
        </ScrollView>
      </ReactionStateProvider>
      <ModalHost name={TOASTERS} />
    </Screen>
  )
}
