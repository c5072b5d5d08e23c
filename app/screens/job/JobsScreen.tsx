/*
 * Chooses between two lists by the route's parameters and puts a common header above them. Records
 * made below can take their context from the provider, which passes on the one that the opener
 * sent.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { CompanyJobsScreen } from "./CompanyJobsScreen"
import { JobCollectionScreen } from "./JobCollectionScreen"

/** The jobs of one company, or some that a link or a pin on the map has named. */
export const JobsScreen = observer(({ route }: { route: { params: AnyParamList["jobs"] } }) => {
  // A company's key wins if both kinds of key are given. With neither, the header stands alone; an
  // empty `jobKeys` array still counts as given and opens the collection.
  const { companyKey, jobKeys, recordContext, selectedLocationKey } = route.params
  return (
    <RecordContextProvider value={recordContext}>
      <Screen>
        <DetailHeader headerTx="career.jobs-screen.header-text" />
        {companyKey ? (
          <CompanyJobsScreen companyKey={companyKey} />
        ) : (
          jobKeys && <JobCollectionScreen jobKeys={jobKeys} selectedLocationKey={selectedLocationKey} />
        )}
      </Screen>
    </RecordContextProvider>
  )
})
