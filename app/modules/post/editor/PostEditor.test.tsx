/*
 * Tests both editors inside a real navigator, with a fake server and a mocked image picker.
 * `store` builds the file store with scripted replies, and `open` renders an editor on a stack
 * with a screen below it and one that can be put above. The tests then press and type like a user
 * and look at what `onSubmit` received, which routes are left and which uploads remain.
 */
import { act, render, screen, userEvent, waitFor } from "@testing-library/react-native"
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import type { ReactNode } from "react"
import { types } from "mobx-state-tree"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import type { ImageSelectOptions } from "@/components/image-select/useImageSelect"
import { ModalProvider } from "@/components/overlays/ModalProvider"
import { Screen } from "@/components/screen/Screen"
import { FileStoreModel } from "@/models/file/FileStoreModel"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import type { RequestOutcome } from "@/models/helpers/status"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { PostCommentEditor } from "./PostCommentEditor"
import { PostEditor } from "./PostEditor"

/**
 * Holds the upload handler that the editor last passed to the mocked hook. Calling it stands for a
 * user who has picked images, refused ones included.
 */
let pick: (images: { base64: object | null; error: string | null }[]) => Promise<void>
jest.mock("@/components/image-select/useImageSelect", () => ({
  useImageSelect: ({ onChange }: ImageSelectOptions) => {
    pick = onChange as typeof pick
  },
}))

// The transfer itself succeeds at once, so an upload fails here only through the reply to the
// request for its key.
jest.mock("@/services/api/file/uploadFileToBucket", () => ({ uploadFileToBucket: async () => {} }))

const Stack = createNativeStackNavigator()
const navigation = createNavigationContainerRef<Record<string, undefined>>()

/**
 * Each request for an upload takes the next reply as its key. An empty string, or a list that has
 * run out, makes the server answer with status 500.
 */
const store = (replies: string[]) => {
  const { environment, requests } = fakeEnvironment({
    "post /v5/posts/file-uploads": () => {
      const fileUploadKey = replies.shift()
      return fileUploadKey ? { data: { fileUploadKey, url: "", headers: {} } } : { status: 500 }
    },
  })
  const account = { basicActorDto: { type: "user", key: "ada" } }
  // A small tree with just what the file store needs here: itself, the signed-in account and the
  // environment.
  const rootStore = types
    .model({ fileStore: FileStoreModel })
    .volatile(() => ({ accountService: { account } }))
    .create({ fileStore: {} }, environment)
  return { rootStore, requests }
}

/**
 * The default store is made anew for each call, so tests don't share uploads. The stack starts
 * with the editor already on top of "below", which gives it somewhere to go back to.
 */
const open = (editor: ReactNode, { rootStore } = store([])) => {
  render(
    <ThemeWrapper>
      <RootStoreProvider value={rootStore as unknown as RootStore}>
        <ModalProvider>
          <NavigationContainer
            ref={navigation}
            initialState={{ routes: [{ name: "below" }, { name: "editor" }] }}
          >
            <Stack.Navigator>
              <Stack.Screen name="below">{() => null}</Stack.Screen>
              <Stack.Screen name="editor">{() => <Screen>{editor}</Screen>}</Stack.Screen>
              <Stack.Screen name="above">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </ModalProvider>
      </RootStoreProvider>
    </ThemeWrapper>,
  )
  return userEvent.setup()
}
const send = () => screen.getByRole("button", { name: "Send" })
const field = () => screen.getByLabelText("Post a message")
/**
 * Names of the open screens from the bottom up, which shows whether the editor has closed.
 */
const routes = () => navigation.getRootState()?.routes.map(({ name }) => name)

// The long texts are one character over the limits of 5000 and 1000. The spaces and the line break
// are trimmed away, which leaves a message that counts as missing.
test.each([
  ["post", "of spaces", PostEditor, "  \n", "This field is required"],
  ["post", "that is too long", PostEditor, "a".repeat(5001), "The message is too long"],
  ["comment", "of spaces", PostCommentEditor, "  \n", "This field is required"],
  ["comment", "that is too long", PostCommentEditor, "a".repeat(1001), "The reply is too long"],
])("refuses a %s %s", async (_, __, Editor, message, error) => {
  const onSubmit = jest.fn()
  const user = open(<Editor defaultValues={{ message }} onSubmit={onSubmit} />)
  await user.press(send())
  await screen.findByText(error)
  expect(onSubmit).not.toHaveBeenCalled()
  expect(routes()).toEqual(["below", "editor"])
})

test("keeps what the server refuses, sends a double press once, and closes no other screen", async () => {
  // Replaced at each submission by the `resolve` of its promise, so the test decides when and how
  // the server answers.
  let answer = (_: RequestOutcome) => {}
  const onSubmit = jest.fn(() => new Promise<RequestOutcome>((resolve) => (answer = resolve)))
  const user = open(<PostEditor disableUpload onSubmit={onSubmit} />)
  await user.type(field(), " Who is in? ")
  await user.press(send())
  // The first submission is still unanswered at this point, so the second press must not reach
  // `onSubmit`.
  await user.press(send())
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(field()).toHaveProp("editable", false)

  await act(async () => answer("error"))
  await screen.findByText(/^Something went wrong/)
  expect(field()).toHaveProp("value", " Who is in? ")

  // The same text can be sent again after the error. The field has kept its outer spaces, while
  // the submitted message is trimmed.
  await user.press(send())
  expect(onSubmit).toHaveBeenLastCalledWith({ message: "Who is in?", fileUploadKeys: [] })
  // Another screen opens before the answer arrives. Leaving must then take out the editor from the
  // middle of the stack, not the screen on top.
  act(() => navigation.navigate("above"))
  await act(async () => answer("done"))
  expect(routes()).toEqual(["below", "above"])
})

test("sends the keys of the pictures that arrived and stayed, and keeps none for the next editor", async () => {
  const onSubmit = jest.fn()
  // Four replies serve five pictures, as the one refused by the app makes no request. The third
  // picture gets the empty reply and fails; the fifth gets "fourth".
  const { rootStore, requests } = store(["first", "second", "", "fourth"])
  const editor = <PostEditor onSubmit={onSubmit} defaultValues={{ message: "Hej" }} />
  const user = open(editor, { rootStore, requests })
  const image = { base64: "AAAA", fileName: "a.png", fileType: "image/png" }
  const good = { base64: image, error: null }
  // `pick` resolves after the whole batch has been handled, so each picture is settled when the
  // checks below begin.
  await act(() => pick([good, good, good, { base64: null, error: "Too small" }, good]))

  // One was refused by the server, one by the app; both can be removed as well.
  expect(screen.getAllByRole("button", { name: /^Remove/ })).toHaveLength(5)
  // The third picture is the one that the server refused. A press on it brings up the reason.
  await user.press(screen.getByLabelText("Image 3 of 5"))
  await screen.findByText(/^Something went wrong/)
  await user.press(screen.getByRole("button", { name: "Remove Image 1 of 5" }))
  expect(requests.at(-1)).toBe("put /v5/posts/file-uploads/delete")

  // With the first picture removed and two failed, the keys of the second and the fifth are left,
  // in the order they were picked.
  await user.press(send())
  expect(onSubmit).toHaveBeenCalledWith({ message: "Hej", fileUploadKeys: ["second", "fourth"] })
  await waitFor(() => expect(routes()).toEqual(["below"]))
  // Closing the editor has emptied the store, so a new editor would start without pictures.
  expect(rootStore.fileStore.fileUploadsList).toEqual([])
})
