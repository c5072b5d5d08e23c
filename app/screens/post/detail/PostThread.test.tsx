/*
 * Runs PostThread against a faked environment and counts its requests, to hold the rule that a
 * failed page isn't asked for in a loop.
 */
import { act, fireEvent, screen } from "@testing-library/react-native"
import { ScrollView } from "react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { postCommentDto, postDto } from "@/services/api/post/postDto.fixture"
import { postMapper } from "@/services/api/post/postMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { PostThread } from "./PostThread"

test("comments that fail to load are asked for again only when the student goes on", async () => {
  jest.spyOn(logger, "apiError").mockImplementation()
  const { environment, requests } = fakeEnvironment()
  const rootStore = RootStoreModel.create(initialState, environment)
  // One comment of nine is there, so the thread has more to load.
  rootStore.postStore.addPosts([
    postMapper(postDto({ firstPostComment: postCommentDto(), postCommentCount: 9 })),
  ])
  const post = rootStore.postStore.postByKey("post")!
  showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={rootStore}>
        <PostThread post={post} canReply={false} />
      </RootStoreProvider>
    </ThemeWrapper>
  ))
  const list = screen.UNSAFE_getByType(ScrollView)
  // The async act lets the promises that an event sets off settle, so the failure has reached the
  // store before the next event is fired.
  const fire = (name: string, ...values: unknown[]) => act(async () => void fireEvent(list, name, ...values))
  // A list of 900 is higher than any content below, so its end is in reach the whole time and each
  // change of size could ask for more.
  await fire("layout", { nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 900 } } })
  // The failure makes the list longer, another try shorter.
  for (const height of [500, 600, 500]) await fire("contentSizeChange", 400, height)
  // Three changes of size have led to one request, as the error holds back the others.
  expect(requests).toHaveLength(1)
  // The start of a drag is enough, even at offset 0 and without any movement.
  await fire("scrollBeginDrag", { nativeEvent: { contentOffset: { x: 0, y: 0 } } })
  expect(requests).toHaveLength(2)
})
