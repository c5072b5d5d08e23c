import { Time } from "@/utils/Time"

export const LAST_FEEDBACK_STEP = 8

const SILENCE = 5 * Time.SECOND
const TOTAL_TIME = 600 * Time.SECOND
const GROWTH = 1.65

/** How long a text stays: each longer than the one before, and all of them for ten minutes. Step 0 is silent. */
export const getFeedbackTime = (step: number) =>
  step === 0
    ? SILENCE
    : (TOTAL_TIME * GROWTH ** (step - 1) * (GROWTH - 1)) / (GROWTH ** LAST_FEEDBACK_STEP - 1)
