/*
 * Holds the text of a comment while it is written and sends it. There are two copies: the state
 * here is what the field shows, and useNewMessage is told of each change and gives back through
 * getText what the field should hold after a send. A successful send calls onReply, any other
 * shows a toast.
 */
import { useEffect, useState } from "react"
import { observer } from "mobx-react-lite"
import { ActionButton, ChatField, ScreenFooter, Toaster } from "@/components/ComponentsIndex"
import type { Post } from "@/models/post/PostModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { Time } from "@/utils/Time"
import { useEvent } from "@/utils/useEvent"

import { useNewMessage } from "../editor/useNewMessage"

const MAX_LENGTH = 1000
const ERROR_TIMEOUT = 5000

type ReplyFieldProps = { post: Post; toasterHost: string; onReply: () => void }

/** Writes a comment. One that the server doesn't take comes back into the field. */
export const ReplyField = observer(({ post, toasterHost, onReply }: ReplyFieldProps) => {
  const { account } = useStores().accountService
  // Without an account no comment is created, and the callback gives back a falsy value.
  const { defaultValues, onChange, onSubmit, getText } = useNewMessage(
    post,
    async ({ message }) => account && post.createComment(message, account.basicActorDto),
    MAX_LENGTH,
  )
  const [text, setText] = useState(defaultValues.message)
  const [hasFailed, setHasFailed] = useState(false)

  const fillAgain = useEvent(() => setText(getText()))
  // Each change of the text clears the timer of the one before, so only a field that stays empty
  // for a whole second is filled again. getText is asked when the timer fires, not when it is set.
  useEffect(() => {
    if (text) return
    // Whoever still holds the delete key would eat into the text that comes back.
    const timer = setTimeout(fillAgain, Time.SECOND)
    return () => clearTimeout(timer)
  }, [text, fillAgain])

  const send = async () => {
    const message = text.trim()
    // Nothing but blanks trims to an empty message, which isn't sent and stays in the field.
    if (!message) return
    // Emptied before the wait, so the field is free while the comment is on its way.
    setText("")
    setHasFailed(false)
    const outcome = await onSubmit({ message })
    // Not simply left empty: by now useNewMessage may hold a message that has come back.
    setText(getText())
    if (outcome === "done") onReply()
    else setHasFailed(true)
  }

  return (
    <>
      <ScreenFooter flexDirection="row" alignItems="center" gap="relatedContentMargin">
        <ChatField
          flex={1}
          placeholderTx="posts.comments.create.comment-input-label"
          maxLength={MAX_LENGTH}
          value={text}
          onChangeText={(newText) => {
            // Both copies have to change together, or a later getText would bring back an older
            // text.
            setText(newText)
            onChange(newText)
          }}
        />
        <ActionButton icon="paper-airplane" onPress={() => void send()} />
      </ScreenFooter>
      {hasFailed && (
        <Toaster
          variant="alert"
          tx="error.generic"
          modalHost={toasterHost}
          timeout={ERROR_TIMEOUT}
          onDismiss={() => setHasFailed(false)}
        />
      )}
    </>
  )
})
