/*
 * Draws a survey question with two answer buttons, and a thank-you in their place once the survey
 * no longer prompts. The survey model holds the state; the card only reads it and passes the
 * answer on.
 */
import { observer } from "mobx-react-lite"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Button } from "@/components/button/Button"
import { EmojiText } from "@/components/text/EmojiText"
import type { UserBinarySurvey } from "@/models/survey/UserBinarySurveyModel"
import { SurveyCard } from "./SurveyCard"
import { promptEntering } from "./surveyCardLayout"
import { SurveyQuestion } from "./SurveyQuestion"

const BUTTON_WIDTH = 112

/**
 * The role marks the text as a status message, as it appears without the user moving to it.
 */
const ThankYou = () => (
  <AnimatedBox entering={promptEntering}>
    <EmojiText
      tx="user-survey.thank-you:generic"
      variant="bodyLg"
      color="textPrimary"
      textAlign="center"
      role="status"
    />
  </AnimatedBox>
)

/** A survey with two answers to choose from. */
export const BinarySurveyCard = observer(({ userSurvey }: { userSurvey: UserBinarySurvey }) => {
  const { options, promt, question, submitAnswer } = userSurvey
  // What is submitted isn't the option's number: the button with the text of option "1" sends "4",
  // and that of option "2" sends "1".
  const drawButton = (text: string, answer: "1" | "4") => (
    <Button
      text={text}
      variant="secondary"
      size="s"
      width={BUTTON_WIDTH}
      onPress={() => void submitAnswer(answer)}
    />
  )
  return (
    <SurveyCard userSurvey={userSurvey}>
      {promt ? (
        <SurveyQuestion question={question}>
          {drawButton(options["1"], "4")}
          {drawButton(options["2"], "1")}
        </SurveyQuestion>
      ) : (
        <ThankYou />
      )}
    </SurveyCard>
  )
})
