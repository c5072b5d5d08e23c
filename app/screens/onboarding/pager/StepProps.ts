/** Moves to a page, counted from 0. */
export type Scroll = (page: number, animated?: boolean) => void

/** `step` counts the pages from 1: as a page, it is the next one. */
export type StepProps = {
  scroll: Scroll
  step: number
  /** Within the onboarding of accounts that lack the student role. */
  studentAppDataForm?: boolean
}
