import { useState } from "react"
import { observer } from "mobx-react-lite"
import { Box, NoDataView } from "@/components/ComponentsIndex"
import { useScreenActivity } from "@/modules/ModulesIndex"

/** Stands where posts failed to load, until they have. */
export const PostsFailure = observer(() => {
  const { getPosts, getPostsStatus } = useScreenActivity()
  const [hasFailed, setHasFailed] = useState(false)
  if (getPostsStatus !== "pending" && hasFailed !== (getPostsStatus === "error")) setHasFailed(!hasFailed)
  if (!hasFailed) return null
  return (
    <Box padding="screenPadding">
      <NoDataView flex={undefined} status={getPostsStatus} refresher={() => void getPosts()} />
    </Box>
  )
})
