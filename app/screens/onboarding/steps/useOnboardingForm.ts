import { yupResolver } from "@hookform/resolvers/yup"
import { useEffect } from "react"
import { type DefaultValues, type FieldValues, type Resolver, useForm } from "react-hook-form"
import type { AnyObjectSchema } from "yup"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useEvent } from "@/utils/useEvent"

type Context = { isSegmentationTypeYear: boolean }

/** A form around the steps. `Answers` is what a valid form submits. The next form starts afresh. */
export const useOnboardingForm = <Fields extends FieldValues, Answers>(
  schema: AnyObjectSchema,
  defaultValues: DefaultValues<Fields>,
) => {
  const rootStore = useStores()
  const { config } = rootStore.onboardingStore.selectedZyrNode
  const startAfresh = useEvent(() => {
    rootStore.onboardingStore.selectZyrNode()
    rootStore.onboardingStore.resetCreateUserStatus()
  })
  useEffect(() => () => startAfresh(), [startAfresh])

  return useForm<Fields, Context, Answers>({
    defaultValues,
    resolver: yupResolver(schema) as unknown as Resolver<Fields, Context, Answers>,
    context: { isSegmentationTypeYear: config?.segmentationType === "year" },
  })
}
