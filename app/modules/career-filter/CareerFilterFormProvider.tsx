/*
 * Builds one form from a stored filter and the perk catalogue and shares it with the children
 * through context. The validation schema draws on the same perk store, so boxes and rules follow
 * one catalogue.
 */
import { type PropsWithChildren, useEffect } from "react"
import { FormProvider, useForm } from "react-hook-form"
import { observer } from "mobx-react-lite"
import type { CareerFilter } from "@/models/career-filter/CareerFilterModel"
import type { CareerFilterForm } from "@/models/career-filter/filterFormToFormSnapshot"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { resolverOf } from "@/utils/forms/resolverOf"
import { getCareerFilterForm } from "./getCareerFilterForm"
import { useCareerFilterSchema } from "./useCareerFilterSchema"

/** One form for all screens of the filter. What isn't applied goes with it. */
export const CareerFilterFormProvider = observer(
  ({ careerFilter, children }: PropsWithChildren<{ careerFilter: CareerFilter }>) => {
    const { hasPerks, perkList } = useStores().perkStore
    const form = useForm<CareerFilterForm>({
      defaultValues: getCareerFilterForm(perkList, careerFilter),
      resolver: resolverOf(useCareerFilterSchema()),
    })

    // The catalogue may arrive after the filter has been opened.
    useEffect(() => {
      // The default values count only when the form is first set up, so perks that come later are
      // set by hand. A form that has perk keys already is left alone, which keeps changed ticks,
      // and edits to the other fields survive in either case.
      if (!hasPerks || Object.keys(form.getValues("perkKeys")).length > 0) return
      form.setValue("perkKeys", getCareerFilterForm(perkList, careerFilter).perkKeys)
    }, [hasPerks, perkList, careerFilter, form])

    return <FormProvider {...form}>{children}</FormProvider>
  },
)
