import { useEffect, useRef } from "react"
import { useFormContext } from "react-hook-form"
import { FormCheckbox } from "@/components/ComponentsIndex"
import type { SubjectArea } from "@/models/ModelsIndex"

/** Lets the tick show before the whole list is checked. */
const VALIDATION_DELAY = 200

export const SubjectAreaCheckbox = ({ subjectArea }: { subjectArea: SubjectArea }) => {
  const { trigger } = useFormContext()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return (
    <FormCheckbox
      name={`subjectAreas.${subjectArea.key}`}
      label={subjectArea.name}
      hitSlop={12}
      onValueChange={() => {
        clearTimeout(timer.current)
        timer.current = setTimeout(() => void trigger("subjectAreas"), VALIDATION_DELAY)
      }}
    />
  )
}
