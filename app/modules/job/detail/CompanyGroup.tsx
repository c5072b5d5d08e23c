/*
 * Shows the company behind the job on screen, in a row that opens its profile and has a button to
 * follow it. The job comes from the screen's context and the company is looked up by its key. Name
 * and logo are the job's own, so they stand there while the rest loads.
 */
import { type Ref, useState } from "react"
import type { View } from "react-native"
import { FadeIn } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { AnimatedBox, CompanyFollowButton, Spinner, Text } from "@/components/ComponentsIndex"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useCompany } from "@/hooks/data/DataHooksIndex"
import { OwnerRow } from "@/modules/details/OwnerRow"
import { timings } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useScreenJob } from "../ScreenJobContext"

type CompanyGroupProps = { nameRef?: Ref<View> }

/**
 * Apart from `CompanyGroup` because a hook reads context only from providers above its component.
 */
const Group = observer(({ nameRef }: CompanyGroupProps) => {
  const job = useScreenJob()
  const { companyKey, companyName, companyLogo } = job
  const { company, getCompanyStatus } = useCompany(companyKey)
  // Set by the first render alone. The fades can thus still tell a company that came later from
  // one that was there at the start.
  const [wasLoaded] = useState(Boolean(company))
  const context = useRecordContext()
  const push = usePush()
  const isPending = getCompanyStatus === "pending"
  // While the request is pending the row stays, with spinners in the gaps. Once it has ended
  // without a company, the whole group goes.
  if (!company && !isPending) return null

  const open = () => {
    // The row is already there while the company loads, and a press then does nothing.
    if (!company) return
    push("companyProfile", { companyKey })
    const entities = { jobKey: job.key }
    void company.record({ element: "sctn", action: "opn", entities, metadata: job.loggermeta, context })
  }

  return (
    <OwnerRow
      name={companyName}
      nameRef={nameRef}
      subtitle={
        company?.industry ? (
          <AnimatedBox entering={detailSectionTransition(FadeIn, !wasLoaded)}>
            <Text variant="bodySm" color="textSecondary" text={company.industry.name} />
          </AnimatedBox>
        ) : (
          isPending && <Spinner size="small" alignSelf="flex-start" />
        )
      }
      avatar={{ source: companyLogo.get("md"), recyclingKey: companyKey }}
      followButton={
        company ? (
          <AnimatedBox entering={detailSectionTransition(FadeIn, !wasLoaded)?.duration(timings.quick)}>
            <CompanyFollowButton company={company} />
          </AnimatedBox>
        ) : (
          <Spinner />
        )
      }
      onPress={open}
    />
  )
})
Group.displayName = "CompanyGroup"

/** Who offers the job. Nothing when the company can't be loaded. */
export const CompanyGroup = (props: CompanyGroupProps) => (
  <RecordContextProvider context={["comp", "sctn"]}>
    <Group {...props} />
  </RecordContextProvider>
)
