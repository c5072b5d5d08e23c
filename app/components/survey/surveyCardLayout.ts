/*
 * Holds the least height of a survey card and the fades of its prompts.
 */
import { FadeIn, FadeOut } from "react-native-reanimated"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { timings } from "@/theme/ThemeIndex"

/** Larger texts take more. */
export const SURVEY_CARD_HEIGHT = 98

const PROMPT_TRANSITION_DURATION = timings.bambi

/**
 * `detailSectionTransition` may give nothing, and the prompt then gets no entering animation.
 */
export const promptEntering = detailSectionTransition(FadeIn)?.duration(PROMPT_TRANSITION_DURATION)
export const promptExiting = detailSectionTransition(FadeOut)?.duration(PROMPT_TRANSITION_DURATION)
