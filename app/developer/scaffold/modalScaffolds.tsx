/*
 * Maps scaffold names to modal screens, around which ScaffoldScreen puts a safe area at the top;
 * the other table for signed-in users gets none. Wrappers supply what the app would have set up
 * earlier: the industry and perk lists sit in the form of the career filter, the subject areas in
 * a form of their own, and the checkout in a ticket cart. For the two offer screens the container
 * and the route take the same key, since the offer that is loaded has to be the one the screen is
 * asked to show.
 */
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
import { CareerFilterContainer } from "./CareerFilterContainer"
import { FormProviderWrapper } from "./FormProviderWrapper"
import { OfferContainer } from "./OfferContainer"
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
  IndustrySelect: (
    <CareerFilterContainer>{show(IndustrySelectScreen, "industrySelect")}</CareerFilterContainer>
  ),
  OfferCode: (
    <OfferContainer offerKey={sampleKeys.codeOffer}>
      {show(OfferCodeScreen, "offerCode", { offerKey: sampleKeys.codeOffer })}
    </OfferContainer>
  ),
  OffersFilter: <OffersFilterStackNavigator />,
  PerkSelect: <CareerFilterContainer>{show(PerkSelectScreen, "perkSelect")}</CareerFilterContainer>,
  ProfileEditor: <ProfileEditorStackNavigator />,
  PushNotificationsOnboarding: <PushNotificationsOnboarding />,
  Reactions: show(ReactionsScreen, "reactions", {
    reaction: "all",
    targetType: "post",
    targetKey: sampleKeys.post,
  }),
  RedeemOfferFeedback: (
    <OfferContainer offerKey={sampleKeys.offer}>
      {show(ConsumeOfferFeedbackScreen, "consumeOfferFeedback", { offerKey: sampleKeys.offer })}
    </OfferContainer>
  ),
  Search: <AppSearchScreen tab="home" />,
  SubjectAreas: (
    <FormProviderWrapper>
      {show(SubjectAreasScreen, "subjectAreaSelect", { canSubmit: false })}
    </FormProviderWrapper>
  ),
  SurveyComment: show(SurveyCommentScreen, "surveyComment", { userSurveyKey: APP_SURVEY_KEY }),
}

/**
 * A name should be used in just one of the three tables: ScaffoldScreen searches them all and
 * draws each match, so a shared name would bring up two screens at once.
 */
export type ModalScaffoldType = keyof typeof MODAL_SCAFFOLDS
