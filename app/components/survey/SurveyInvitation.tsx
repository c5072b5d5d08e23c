/*
 * Shows a title above a button and leaves to the caller what a press does. It comes in with
 * `promptEntering`, which has the same duration as the `promptExiting` that `SurveyQuestion`
 * leaves with.
 */
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Button } from "@/components/button/Button"
import { Text } from "@/components/text/Text"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { promptEntering } from "./surveyCardLayout"

type SurveyInvitationProps = { titleTx: TxKeyPath; buttonTx: TxKeyPath; onPress: () => void }

/** Where an answer leads on to. */
export const SurveyInvitation = ({ titleTx, buttonTx, onPress }: SurveyInvitationProps) => (
  <AnimatedBox entering={promptEntering} alignItems="center" gap="relatedContentMargin">
    <Text tx={titleTx} variant="bodyLg" color="textPrimary" textAlign="center" />
    <Button tx={buttonTx} variant="secondary" size="m" onPress={onPress} />
  </AnimatedBox>
)
