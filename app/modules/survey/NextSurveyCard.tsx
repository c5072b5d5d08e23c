/*
 * Reads the next survey from the store and picks the card by its type, with the app's own rating
 * survey going to a card of its own. Without a survey it draws nothing.
 */
import { observer } from "mobx-react-lite"
import { BinarySurveyCard, RatingSurveyCard } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { assertUnreachable } from "@/utils/assertUnreachable"
import { AppSurveyCard } from "./AppSurveyCard"

/** The survey whose turn it is. */
export const NextSurveyCard = observer(() => {
  const { nextSurvey } = useStores().userSurveyStore
  if (!nextSurvey) return null
  switch (nextSurvey.type) {
    case "binary":
      return <BinarySurveyCard userSurvey={nextSurvey} />
    case "rating":
      return nextSurvey.isAppSurvey ? (
        <AppSurveyCard appSurvey={nextSurvey} />
      ) : (
        <RatingSurveyCard userSurvey={nextSurvey} />
      )
    default:
      // Lets the type checker complain here when a new survey type has no case above.
      return assertUnreachable(nextSurvey)
  }
})
