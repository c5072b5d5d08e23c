import { MissingDataMatilto } from "@/components/ComponentsIndex"
import type { PressableTextProps } from "@/components/button/PressableText"

/** Lets a student tell support which subject area is missing. */
export const MissingSubjectMatilto = (props: PressableTextProps) => (
  <MissingDataMatilto
    subject="Missing my subject area"
    tx="subject-area-select.can-not-find-subject-question:link-text"
    {...props}
  />
)
