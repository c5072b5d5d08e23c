/*
 * Shows one toaster while the comment's edit status is "error" and another while its flag status
 * is "done". The two conditions are independent, so both can hold at once. Dismissing a toaster
 * calls the reset of the status that brought it up.
 */
import { observer } from "mobx-react-lite"
import { Toaster } from "@/components/toaster/Toaster"
import type { PostComment } from "@/models/post/PostCommentModel"

const TIMEOUT = 5000

type CommentToastersProps = { comment: PostComment; toasterHost: string }

/** Answers a failed edit and a report. */
export const CommentToasters = observer(({ comment, toasterHost }: CommentToastersProps) => (
  <>
    {comment.editStatus === "error" && (
      <Toaster
        variant="alert"
        tx="posts.comments.edit.generic-error:toaster"
        modalHost={toasterHost}
        timeout={TIMEOUT}
        onDismiss={comment.resetEditStatus}
      />
    )}
    {comment.flagStatus === "done" && (
      <Toaster
        tx="generic.report-content-success:toaster"
        modalHost={toasterHost}
        timeout={TIMEOUT}
        onDismiss={comment.resetFlagStatus}
      />
    )}
  </>
))
