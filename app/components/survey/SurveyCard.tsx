/*
 * Gives surveys a common box and completes an answered one when its screen loses focus. What the
 * survey asks comes in as children among the remaining props, which are spread last and so
 * override the box's defaults.
 */
import { observer } from "mobx-react-lite"
import { Box, type BoxProps } from "@/components/box/Box"
import type { UserSurvey } from "@/models/survey/UserSurveyModel"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { SURVEY_CARD_HEIGHT } from "./surveyCardLayout"

export type SurveyCardProps = BoxProps & { userSurvey: UserSurvey }

/** Frames what a survey asks. Whoever has answered and leaves the screen is done with it. */
export const SurveyCard = observer(({ userSurvey, ...rest }: SurveyCardProps) => {
  useNavigationEvents(
    "blur",
    () => {
      // A blur leaves an "unpresented" survey as it is, and a second blur finds "completed" and
      // does nothing.
      if (userSurvey.status === "initiated") userSurvey.setStatus("completed")
    },
    [userSurvey],
  )
  return (
    <Box
      minHeight={SURVEY_CARD_HEIGHT}
      justifyContent="center"
      paddingHorizontal="screenPadding"
      paddingVertical="containerPaddingSm"
      backgroundColor="background"
      {...rest}
    />
  )
})
