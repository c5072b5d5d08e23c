/*
 * Sets up `MessageEditor` with a form that has a message as its one field.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { useForm } from "react-hook-form"
import { type InferType, object } from "yup"
import { MessageEditor, type MessageHandlers } from "./MessageEditor"
import { messageSchema } from "./messageSchema"

/**
 * Goes to both the schema and the field, so the two agree on the limit.
 */
const MAX_LENGTH = 1000

const schema = object({ message: messageSchema(MAX_LENGTH, "posts.comments.create.error.too-long") })

type Comment = InferType<typeof schema>
/**
 * Given default values replace the empty message, which keeps the field a string from the start.
 */
type PostCommentEditorProps = MessageHandlers<Comment> & { defaultValues?: Comment }

/** Fills a screen that writes a comment. */
export const PostCommentEditor = ({ defaultValues, ...handlers }: PostCommentEditorProps) => (
  <MessageEditor
    form={useForm({ defaultValues: { message: "", ...defaultValues }, resolver: yupResolver(schema) })}
    labelTx="posts.comments.create.comment-input-label"
    maxLength={MAX_LENGTH}
    {...handlers}
  />
)
