/*
 * Shares a form with one unticked box per subject area with its children.
 */
import type { PropsWithChildren } from "react"
import { FormProvider, useForm } from "react-hook-form"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** The form that the list of subject areas ticks. */
export const FormProviderWrapper = ({ children }: PropsWithChildren) => {
  const { subjectAreaKeys } = useStores().subjectAreaStore
  // The keys "a" and "b" give { a: false, b: false }. The form keeps the defaults of its first
  // render, so keys that arrive later are not added to them.
  const form = useForm({
    defaultValues: { subjectAreas: Object.fromEntries(subjectAreaKeys.map((key) => [key, false])) },
  })
  return <FormProvider {...form}>{children}</FormProvider>
}
