/*
 * Imports the comment screen's module on demand, when lazyScreen's loader runs.
 */
import { lazyScreen } from "../lazyScreen"

export const SurveyCommentScreen = lazyScreen(
  async () => (await import("./SurveyCommentScreen")).SurveyCommentScreen,
)
