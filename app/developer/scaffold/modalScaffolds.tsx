import { AppSearchScreen } from "@/modules/ModulesIndex"
import { APP_SURVEY_KEY } from "@/models/survey/surveyKeys"
import { CareerFilterStackNavigator } from "@/navigators/stacks/CareerFilterStackNavigator"
import { OffersFilterStackNavigator } from "@/navigators/stacks/OffersFilterStackNavigator"
import { ProfileEditorStackNavigator } from "@/navigators/stacks/ProfileEditorStackNavigator"
import {
  CheckoutScreen,
  ConsumeOfferFeedbackScreen,
  IndustrySelectScreen,
  OfferCodeScreen,
  PerkSelectScreen,
  PushNotificationsOnboarding,
  ReactionsScreen,
  SubjectAreasScreen,
  SurveyCommentScreen,
} from "@/screens/ScreensIndex"
import { sampleKeys } from "../sampleKeys"
import { FormProviderWrapper } from "./FormProviderWrapper"
import { show } from "./show"
import { TicketCheckoutContainer } from "./TicketCheckoutContainer"

/** What slides up over the app, for someone who is signed in. */
export const MODAL_SCAFFOLDS = {
  CareerFilter: <CareerFilterStackNavigator />,
  Checkout: (
    <TicketCheckoutContainer>
      <CheckoutScreen />
    </TicketCheckoutContainer>
  ),
  IndustrySelect: show(IndustrySelectScreen, "industrySelect"),
  OfferCode: show(OfferCodeScreen, "offerCode", { offerKey: sampleKeys.offer }),
  OffersFilter: <OffersFilterStackNavigator />,
  PerkSelect: show(PerkSelectScreen, "perkSelect"),
  ProfileEditor: <ProfileEditorStackNavigator />,
  PushNotificationsOnboarding: <PushNotificationsOnboarding />,
  Reactions: show(ReactionsScreen, "reactions", {
    reaction: "all",
    targetType: "post",
    targetKey: sampleKeys.post,
  }),
  RedeemOfferFeedback: show(ConsumeOfferFeedbackScreen, "consumeOfferFeedback", {
    offerKey: sampleKeys.offer,
  }),
  Search: <AppSearchScreen tab="home" />,
  SubjectAreas: (
    <FormProviderWrapper>
      {show(SubjectAreasScreen, "subjectAreaSelect", { canSubmit: false })}
    </FormProviderWrapper>
  ),
  SurveyComment: show(SurveyCommentScreen, "surveyComment", { userSurveyKey: APP_SURVEY_KEY }),
}

export type ModalScaffoldType = keyof typeof MODAL_SCAFFOLDS
