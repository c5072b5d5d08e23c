/*
 * Stands in for a post, or a comment found through its post. Its button runs getPost again and
 * ignores the result.
 */
import type { usePost } from "@/hooks/data/DataHooksIndex"
import { EditorPlaceholder } from "./EditorPlaceholder"

type PostPlaceholderProps = Pick<ReturnType<typeof usePost>, "getPost" | "getPostStatus">

export const PostPlaceholder = ({ getPost, getPostStatus }: PostPlaceholderProps) => (
  <EditorPlaceholder
    icon="chat-bubble-bottom-center-text"
    status={getPostStatus}
    refresher={() => void getPost()}
  />
)
