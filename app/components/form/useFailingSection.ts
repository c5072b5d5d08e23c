import { useRef } from "react"
import type { LayoutChangeEvent, ScrollView } from "react-native"
import type { FieldErrors, FieldValues } from "react-hook-form"

/** Scrolls to a form's first section with an error. It may be far from what the student sees as they save. */
export const useFailingSection = <Fields extends FieldValues>() => {
  const scroller = useRef<ScrollView>(null)
  const tops = useRef<Partial<Record<keyof Fields, number>>>({})

  return {
    scroller,
    /** For a section's `onLayout`: the fields that it holds. */
    holds:
      (...fields: (keyof Fields)[]) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        for (const field of fields) tops.current[field] = nativeEvent.layout.y
      },
    show: (errors: FieldErrors<Fields>) => {
      const failing = Object.keys(errors).map((field) => tops.current[field] ?? 0)
      scroller.current?.scrollTo({ y: Math.min(...failing) })
    },
  }
}
