/*
 * Lets a user write a comment on a rating survey, which the route names by its key. The survey is
 * looked up in the store, and a placeholder shows when the lookup gives no rating survey.
 * Otherwise the form validates the message and submits it on the survey itself.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { useForm } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { object } from "yup"
import { Screen } from "@/components/ComponentsIndex"
import { isUserRatingSurvey, type UserRatingSurvey } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { MessageEditor } from "@/modules/post/editor/MessageEditor"
import { messageSchema } from "@/modules/post/editor/messageSchema"
import type { AnyParamList } from "@/utils/navigation/routes"
import { EditorPlaceholder } from "../post/editor/EditorPlaceholder"

/**
 * Shared by the schema and the editor, so that the limit checked and the one handed to the editor
 * agree.
 */
const MAX_LENGTH = 2000

const schema = object({ message: messageSchema(MAX_LENGTH, "error.support.message.too-long") })

/**
 * A component of its own, since useForm is a hook and can't run after the early return below.
 */
const SurveyCommentScreenForm = ({ userSurvey }: { userSurvey: UserRatingSurvey }) => (
  <MessageEditor
    form={useForm({ defaultValues: { message: "" }, resolver: yupResolver(schema) })}
    infoTx="user-survey.comment-screen.info-text"
    labelTx="user-survey.comment-screen.comment-input-label"
    maxLength={MAX_LENGTH}
    onSubmit={({ message }) => userSurvey.submitComment(message)}
  />
)

type SurveyCommentScreenProps = { route: { params: AnyParamList["surveyComment"] } }

/** Where somebody explains a poor rating. */
export const SurveyCommentScreen = observer(({ route }: SurveyCommentScreenProps) => {
  const userSurvey = useStores().userSurveyStore.surveyByKey(route.params.userSurveyKey)
  if (!isUserRatingSurvey(userSurvey)) return <EditorPlaceholder icon="ticket" />
  return (
    <Screen edges={["bottom"]}>
      <SurveyCommentScreenForm userSurvey={userSurvey} />
    </Screen>
  )
})
