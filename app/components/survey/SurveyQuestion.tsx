import type { PropsWithChildren } from "react"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import { promptExiting } from "./surveyCardLayout"

/** A question above the buttons that answer it. */
export const SurveyQuestion = ({ question, children }: PropsWithChildren<{ question: string }>) => (
  <AnimatedBox exiting={promptExiting} alignItems="center" gap="relatedContentMargin">
    <Text text={question} variant="bodyLg" color="textPrimary" textAlign="center" />
    <Box flexDirection="row" justifyContent="center" gap="relatedContentMarginLg">
      {children}
    </Box>
  </AnimatedBox>
)
