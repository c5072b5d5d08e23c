/*
 * Lists the questions on an activity and lets the student post another. The activity is found by
 * the key in the route, and until its details bring a question store, the placeholder stands in
 * with the same loader and status. From then on the store drives both the list and the success
 * message, while local state holds whether the dialog is open.
 */
import { useState } from "react"
import { ScrollView } from "react-native"
import { observer } from "mobx-react-lite"
import { ButtonStack, DetailHeader, Faq, Screen, Toaster } from "@/components/ComponentsIndex"
import { useActivity } from "@/hooks/data/DataHooksIndex"
import { useTabBarContext } from "@/hooks/HooksIndex"
import { ActivityQuestionDialog } from "@/modules/ModulesIndex"
import { flexStyles, spacing } from "@/theme/ThemeIndex"
import { Time } from "@/utils/Time"
import type { AnyParamList } from "@/utils/navigation/routes"
import { ActivityPlaceholder } from "./ActivityPlaceholder"

type FaqScreenProps = { route: { params: AnyParamList["faq"] } }

/** What others have asked about an activity, and the way to ask something else. */
export const FaqScreen = observer(({ route }: FaqScreenProps) => {
  const { activity, getActivity, getActivityStatus } = useActivity(route.params.activityKey)
  const [isAsking, setIsAsking] = useState(false)
  const { tabBarCompensation } = useTabBarContext()
  // An activity can be there before its details are, so the check below is for the store and not
  // for the activity.
  const questionStore = activity?.details?.questionStore

  if (!questionStore) {
    return <ActivityPlaceholder {...{ getActivity, getActivityStatus }} />
  }

  // The status of the post belongs to the store, not to the dialog, so the message doesn't depend
  // on the dialog being open. It shows as long as the status is done, which is why its dismissal
  // calls resetStatus.
  const { faqItems, hasQuestions, postQuestionStatus, resetStatus } = questionStore
  return (
    <Screen>
      <DetailHeader headerTx="activity.faq-screen-title" />
      <ScrollView style={flexStyles.flex} contentContainerStyle={{ padding: spacing.screenPadding }}>
        {hasQuestions && <Faq items={faqItems} />}
      </ScrollView>
      <ButtonStack
        buttons={[{ tx: "questions.show-question-form:button-text", onPress: () => setIsAsking(true) }]}
      />
      {isAsking && (
        <ActivityQuestionDialog questionStore={questionStore} onDismiss={() => setIsAsking(false)} />
      )}
      {postQuestionStatus === "done" && (
        <Toaster
          variant="success"
          tx="questions.post-question.success-message"
          bottomInset={tabBarCompensation}
          timeout={5 * Time.SECOND}
          onDismiss={resetStatus}
        />
      )}
    </Screen>
  )
})
