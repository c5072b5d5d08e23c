/*
 * Draws a rating survey in steps that the survey model decides. While it prompts for a rating,
 * four smileys are shown; after that, an invitation to comment if it prompts for one. With
 * neither, the card gets no content. A press on a smiley only submits the rating, and the model's
 * change redraws the card.
 */
import { observer } from "mobx-react-lite"
import type { UserRatingSurvey } from "@/models/survey/UserRatingSurveyModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"
import { SmileyButton } from "./SmileyButton"
import { Angry, Happy, Neutral, SlightlyHappy } from "./smileys"
import { SurveyCard } from "./SurveyCard"
import { SurveyInvitation } from "./SurveyInvitation"
import { SurveyQuestion } from "./SurveyQuestion"

/**
 * Ratings run from worst to best and are drawn in this order. Apart from `rating`, the fields are
 * spread into the button, so their names must match its props.
 */
const smileys = [
  { rating: "1", Smiley: Angry, labelTx: "accessibility.smileys.angry" },
  { rating: "2", Smiley: Neutral, labelTx: "accessibility.smileys.neutral" },
  { rating: "3", Smiley: SlightlyHappy, labelTx: "accessibility.smileys.slightly-happy" },
  { rating: "4", Smiley: Happy, labelTx: "accessibility.smileys.happy" },
] as const

type RatingSurveyCardProps = {
  userSurvey: UserRatingSurvey
  /** The user has gone on to the comment screen. */
  onRedirect?: () => void
}

/** A survey that four smileys answer. */
export const RatingSurveyCard = observer(({ userSurvey, onRedirect }: RatingSurveyCardProps) => {
  // Read within the observer, so a change to either prompt redraws the card.
  const { key, loggerMeta, promtComment, promtRating, question, submitRating } = userSurvey
  const push = usePush()

  // The comment screen gets only the survey's key, not the survey itself. `onRedirect` follows the
  // push, so the owner hears of it once navigation has been asked for.
  const openCommentForm = () => {
    push("surveyComment", { userSurveyKey: key })
    onRedirect?.()
    logger.recordUserAction("go_to_survey_comment_form__app_survey", key, loggerMeta)
  }
  return (
    <SurveyCard userSurvey={userSurvey}>
      {promtRating ? (
        <SurveyQuestion question={question}>
          {smileys.map(({ rating, ...smiley }) => (
            <SmileyButton key={rating} {...smiley} onPress={() => submitRating(rating)} />
          ))}
        </SurveyQuestion>
      ) : (
        promtComment && (
          <SurveyInvitation
            titleTx="user-survey.rate-app.add-comment-cta.title"
            buttonTx="user-survey.rate-app.add-comment-cta.go-to-comment-form:button-text"
            onPress={openCommentForm}
          />
        )
      )}
    </SurveyCard>
  )
})
