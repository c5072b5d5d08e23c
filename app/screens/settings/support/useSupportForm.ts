/*
 * Validates the message to support and sends it through the settings store. The store's status and
 * unsent message come back through an effect, which empties the form after a successful send only
 * if it still holds the text that was sent.
 */
import { compareStructural } from "mobx"
import { useEffect, useRef } from "react"
import { yupResolver } from "@hookform/resolvers/yup"
import { Keyboard } from "react-native"
import { useForm } from "react-hook-form"
import { object, string } from "yup"
import { useOpenChange } from "@/hooks/useOpenChange"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { required } from "@/utils/forms/required"

export const TITLE_MAX_LENGTH = 100
/**
 * Checked by the schema on the trimmed text: 2000 characters and a trailing space still pass.
 */
const MESSAGE_MAX_LENGTH = 2000

const schema = object({
  title: string()
    .trim()
    .max(TITLE_MAX_LENGTH, () => translate("error.support.title.too-long"))
    .required(required),
  message: string()
    .trim()
    .max(MESSAGE_MAX_LENGTH, () => translate("error.support.message.too-long"))
    .required(required),
})

const empty = { title: "", message: "" }

/**
 * The message to support. Once sent, it makes room for another, unless that stands there already. One that failed
 * stays, also for the next visit. Call it within an observer.
 */
export const useSupportForm = (onInvalid: () => void) => {
  const { settingsStore } = useStores()
  const { contactSupportStatus, unsentSupportMessage } = settingsStore
  const lastMessage = useRef(unsentSupportMessage)
  const form = useForm({
    defaultValues: unsentSupportMessage ?? empty,
    resolver: yupResolver(schema),
    shouldFocusError: false,
  })
  // A restored message is the form's default and so not dirty; it has to count as an open change
  // by itself.
  useOpenChange(form.formState.isDirty || unsentSupportMessage !== undefined)

  useEffect(() => {
    // The ref still holds the unsent message of the previous run, so it must be updated only after
    // the comparison.
    const isSent = contactSupportStatus === "done" && lastMessage.current
    // The cast trims as the resolver did on sending: "Hi " in the field matches a sent "Hi" and is
    // cleared, whereas "Hi again" stays.
    if (isSent && compareStructural(schema.cast(form.getValues()), lastMessage.current)) form.reset(empty)
    lastMessage.current = unsentSupportMessage
  }, [form, contactSupportStatus, unsentSupportMessage])

  const send = form.handleSubmit((message) => {
    Keyboard.dismiss()
    void settingsStore.contactSupport(message)
  }, onInvalid)
  return { form, send }
}
