import { createContext, useContext } from "react"
import { makeMutable, type SharedValue } from "react-native-reanimated"
import { timings } from "@/theme/ThemeIndex"

/** Each mock tab comes in so much after the one before. */
export const TAB_STAGGER = 150
const STAGE_2_MARGIN = 650
export const SECTION_DURATION = timings.slowish

export const STAGE_2_DELAY = timings.slowish
export const STAGE_2_DURATION = timings.turtle
/** The overlay fades as soon as what moves has arrived. */
export const FADE_DELAY = STAGE_2_DELAY + STAGE_2_DURATION
export const LEAVING_DURATION = FADE_DELAY + timings.quick

/** When the slides follow the mock tabs. */
export const getStage2EnteringDelay = (tabCount: number) => tabCount * TAB_STAGGER + STAGE_2_MARGIN

/** Milliseconds since the slides came, and since the overlay began to leave. Every part takes its place from them. */
export type Timeline = {
  entering: Readonly<SharedValue<number>>
  leaving: Readonly<SharedValue<number>>
}

const TimelineContext = createContext<Timeline>({ entering: makeMutable(Infinity), leaving: makeMutable(0) })

export const TimelineProvider = TimelineContext.Provider
export const useTimeline = () => useContext(TimelineContext)

/** How far a move has come, from 0 to 1. */
export const getProgress = (time: number, delay: number, duration: number) => {
  "worklet"
  return Math.min(Math.max((time - delay) / duration, 0), 1)
}

export const easeOut = (progress: number) => {
  "worklet"
  return 1 - (1 - progress) ** 3
}

export const easeInOut = (progress: number) => {
  "worklet"
  return progress < 0.5 ? 2 * progress ** 2 : 1 - 2 * (1 - progress) ** 2
}
