/*
 * Holds the company list back behind a spinner until a first request has ended, then provides the
 * record context that the list reads. A store that already has feed companies skips both the
 * spinner and the request.
 */
import { useEffect, useState } from "react"
import { Spinner } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useRecordContext } from "@/utils/records/useRecordContext"
import type { CareerFeedProps } from "./CareerFeedProps"
import { CompanyFeed } from "./CompanyFeed"

const CONTEXT = "comp_feed"

/** The companies that suit the career filter, once the first of them have been asked for. */
export const CompanyFeedContainer = (props: CareerFeedProps) => {
  const { companyStore } = useStores()
  const context = useRecordContext(CONTEXT) ?? ""
  const [isLoaded, setIsLoaded] = useState(companyStore.hasFeedCompanies)

  useEffect(() => {
    if (isLoaded) return
    let isGone = false
    void companyStore.getCompanyFeed(context).finally(() => {
      // It runs after a failure too, so the list can show that status instead of an endless
      // spinner. After an unmount the flag keeps a late answer from setting state.
      if (!isGone) setIsLoaded(true)
    })
    return () => {
      isGone = true
    }
  }, [companyStore, context, isLoaded])

  if (!isLoaded) return <Spinner flex={1} backgroundColor="background" />
  return (
    <RecordContextProvider context={CONTEXT}>
      <CompanyFeed {...props} />
    </RecordContextProvider>
  )
}
