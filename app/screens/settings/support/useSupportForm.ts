import { yupResolver } from "@hookform/resolvers/yup"
import { Keyboard } from "react-native"
import { useForm } from "react-hook-form"
import { object, string } from "yup"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

export const TITLE_MAX_LENGTH = 100
const MESSAGE_MAX_LENGTH = 2000

const required = () => translate("error.value-is-required")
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

/** The message to support. Once sent, it makes room for another; one that failed stays. */
export const useSupportForm = () => {
  const { settingsStore } = useStores()
  const form = useForm({ defaultValues: { title: "", message: "" }, resolver: yupResolver(schema) })

  const send = form.handleSubmit(async (message) => {
    Keyboard.dismiss()
    await settingsStore.contactSupport(message)
    if (settingsStore.contactSupportStatus === "done") form.reset()
  })
  return { form, send }
}
