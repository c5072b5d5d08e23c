/*
 * Sets up `MessageEditor` for a post: a message and the keys of its uploaded pictures.
 * `UploadImages` is rendered as a child and reaches the form through its context.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { useForm } from "react-hook-form"
import { array, type InferType, object, string } from "yup"
import { MessageEditor, type MessageHandlers } from "./MessageEditor"
import { messageSchema } from "./messageSchema"
import { MAX_UPLOADS, UploadImages } from "./UploadImages"

const MAX_LENGTH = 5000

/**
 * The keys may be an empty list but not missing, hence the default of `[]`. Their maximum is the
 * constant that also limits the picker.
 */
const schema = object({
  message: messageSchema(MAX_LENGTH, "posts.create.error.too-long"),
  fileUploadKeys: array().of(string().required()).max(MAX_UPLOADS).required(),
})

/**
 * `UploadImages` imports this as a type only, so the two modules don't depend on each other in a
 * circle at run time.
 */
export type PostFields = InferType<typeof schema>

type PostEditorProps = MessageHandlers<PostFields> & {
  defaultValues?: Partial<PostFields>
  /** Takes the message only, without pictures. */
  disableUpload?: boolean
}

/** Fills a screen that writes a post. */
export const PostEditor = ({ defaultValues, disableUpload = false, ...handlers }: PostEditorProps) => (
  <MessageEditor
    form={useForm({
      defaultValues: { message: "", fileUploadKeys: [], ...defaultValues },
      resolver: yupResolver(schema),
    })}
    labelTx="posts.create.post-input-label"
    maxLength={MAX_LENGTH}
    {...handlers}
  >
    {!disableUpload && <UploadImages />}
  </MessageEditor>
)
