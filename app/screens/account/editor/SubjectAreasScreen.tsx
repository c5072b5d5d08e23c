/*
 * Wraps the subject area list in a modal page and a record context. The only route parameter it
 * reads is `canSubmit`, which goes on to the list and is undefined when the screen is rendered
 * without a route or parameters.
 */
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { SubjectAreaList } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"

type SubjectAreasScreenProps = { route?: { params?: AnyParamList["subjectAreaSelect"] } }

/** Ticks subject areas in the profile form. */
export const SubjectAreasScreen = ({ route }: SubjectAreasScreenProps) => (
  <RecordContextProvider context={["sbjct_as", "scrn"]}>
    <Screen>
      <DetailHeader modal removeBorder headerTx="subject-area-select.header-text" />
      <SubjectAreaList canSubmit={route?.params?.canSubmit} />
    </Screen>
  </RecordContextProvider>
)
