/*
 * Shows the sample posts first as full cards and then as feed cards, under one shared reaction
 * state. The modal host stands outside the scrolling screen, so what it shows doesn't scroll away
 * with the posts.
 */
import {
  ModalHost,
  PostCard,
  PostFeedCard,
  ReactionStateProvider,
  Screen,
  Separator,
  useReactionState,
} from "@/components/ComponentsIndex"
import { posts } from "../samples/posts"

/**
 * The cards and the host are matched by this string, so both must use the same one.
 */
const TOASTERS = "post-toasters"

export const Posts = () => (
  <ReactionStateProvider value={useReactionState()}>
    <Screen preset="scroll">
      {posts.map((post) => (
        <PostCard key={post.key} post={post} toasterHost={TOASTERS} />
      ))}
      <Separator />
      {posts.map((post) => (
        <PostFeedCard key={post.key} post={post} />
      ))}
    </Screen>
    <ModalHost name={TOASTERS} />
  </ReactionStateProvider>
)
