import { useRef } from "react"
import type { LayoutChangeEvent, ScrollView } from "react-native"
import type { FieldErrors } from "react-hook-form"
import type { UserProfileFields } from "@/modules/account/UserProfileFormProvider"

type Field = keyof UserProfileFields

/** Scrolls to the first section with an error. It may be far from what the student sees as they save. */
export const useFailingSection = () => {
  const scroller = useRef<ScrollView>(null)
  const tops = useRef<Partial<Record<Field, number>>>({})

  return {
    scroller,
    /** For a section's `onLayout`: the fields that it holds. */
    holds:
      (...fields: Field[]) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        for (const field of fields) tops.current[field] = nativeEvent.layout.y
      },
    show: (errors: FieldErrors<UserProfileFields>) => {
      const failing = Object.keys(errors).map((field) => tops.current[field as Field] ?? 0)
      scroller.current?.scrollTo({ y: Math.min(...failing) })
    },
  }
}
