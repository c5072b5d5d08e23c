import { timings } from "@/theme/ThemeIndex"

/** Slow enough for the eye to follow how a ticket changes. */
export const ticketTransitionDuration = <Transition extends { duration(milliseconds: number): Transition }>(
  transition: Transition,
) => transition.duration(timings.turtle)
