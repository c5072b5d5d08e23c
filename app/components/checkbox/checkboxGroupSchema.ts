import { boolean, object } from "yup"
import { translate } from "@/i18n/I18nIndex"

/** Wants one box of the group checked at least. */
export const checkboxGroupSchema = (keys: readonly string[]) =>
  object(Object.fromEntries(keys.map((key) => [key, boolean()]))).test(
    "min",
    translate("generic.error.min"),
    (group) => Object.values(group ?? {}).includes(true),
  )
