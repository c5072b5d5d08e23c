import { observer } from "mobx-react-lite"

import { LoadFailure } from "@/components/ComponentsIndex"
import { useScreenActivity } from "@/modules/ModulesIndex"

/** Stands where posts failed to load, until they have. */
export const PostsFailure = observer(() => {
  const { getPosts, getPostsStatus } = useScreenActivity()
  return <LoadFailure status={getPostsStatus} retry={() => void getPosts()} />
})
