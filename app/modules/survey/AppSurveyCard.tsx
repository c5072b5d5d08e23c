/*
 * Switches between two cards by the survey's current rating. Until that is "3" or "4" the rating
 * card is shown, and afterwards an invitation to the store. Leaving by either card marks the
 * survey as completed, though only after a short delay.
 */
import { isAlive } from "mobx-state-tree"
import { observer } from "mobx-react-lite"
import { RatingSurveyCard, SurveyCard } from "@/components/ComponentsIndex"
import { SurveyInvitation } from "@/components/survey/SurveyInvitation"
import { STORE_URL } from "@/config/buildSettings"
import { useLinker } from "@/hooks/HooksIndex"
import type { UserRatingSurvey } from "@/models/ModelsIndex"
import { delay } from "@/utils/delay"
import { logger } from "@/utils/logger/LoggerIndex"
import { useListItemLogger } from "@/utils/logger/useListItemLogger"

/** The card stays until whatever covers it has opened. */
const COMPLETION_DELAY = 400

/** Asks what the user thinks of the app, and leads the satisfied ones to its page in the store. */
export const AppSurveyCard = observer(({ appSurvey }: { appSurvey: UserRatingSurvey }) => {
  const { key, loggerMeta, rating } = appSurvey
  useListItemLogger("event_feed_app_survey")
  const openStore = useLinker(STORE_URL)

  // Waits 400 ms first, because the new status would take the card away while it is still in
  // sight.
  const completeSoon = async () => {
    await delay(COMPLETION_DELAY)
    // The survey may have left the state tree during the wait, and a dead node must not be
    // changed.
    if (isAlive(appSurvey)) appSurvey.setStatus("completed")
  }
  const leaveReview = () => {
    void openStore()
    void completeSoon()
    logger.recordUserAction("go_to_review_app__app_survey", key, loggerMeta)
  }

  // Ratings are strings here. A missing rating lands in this branch too, so an unanswered survey
  // starts with the question.
  if (rating !== "3" && rating !== "4")
    return <RatingSurveyCard userSurvey={appSurvey} onRedirect={() => void completeSoon()} />
  return (
    <SurveyCard userSurvey={appSurvey}>
      <SurveyInvitation
        titleTx="user-survey.rate-app.leave-review-cta.title"
        buttonTx="user-survey.rate-app.leave-review-cta.go-to-store:button-text"
        onPress={leaveReview}
      />
    </SurveyCard>
  )
})
