import { type Ref, useState } from "react"
import type { View } from "react-native"
import { FadeIn } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { AnimatedBox, Avatar, Box, CompanyFollowButton, Spinner, Text } from "@/components/ComponentsIndex"
import { useRestOfRow } from "@/components/box/useRestOfRow"
import { FOLLOW_BUTTON_MIN_WIDTH } from "@/components/button/FollowButton"
import { CardPressable } from "@/components/pressable/CardPressable"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useCompany } from "@/hooks/data/DataHooksIndex"
import { timings } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useScreenJob } from "../ScreenJobContext"

const LOGO_SIZE = 40

type CompanyGroupProps = { nameRef?: Ref<View> }

const Group = observer(({ nameRef }: CompanyGroupProps) => {
  const job = useScreenJob()
  const { companyKey, companyName, companyLogo } = job
  const { company, getCompanyStatus } = useCompany(companyKey)
  const [wasLoaded] = useState(Boolean(company))
  const context = useRecordContext()
  const push = usePush()
  const restOfRow = useRestOfRow(110)
  const isPending = getCompanyStatus === "pending"
  if (!company && !isPending) return null

  const open = () => {
    if (!company) return
    push("companyProfile", { companyKey })
    const entities = { jobKey: job.key }
    void company.record({ element: "sctn", action: "opn", entities, metadata: job.loggermeta, context })
  }

  return (
    <CardPressable
      aria-label={companyName}
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="flex-end"
      alignItems="center"
      gap="relatedContentMargin"
      onPress={open}
    >
      <Box aria-hidden pointerEvents="none">
        <Avatar size={LOGO_SIZE} source={companyLogo.get("md")} recyclingKey={companyKey} />
      </Box>
      <Box {...restOfRow} aria-hidden pointerEvents="none">
        <Box ref={nameRef} collapsable={false}>
          <Text variant="bodyMdBold" text={companyName} />
        </Box>
        {company?.industry ? (
          <AnimatedBox entering={detailSectionTransition(FadeIn, !wasLoaded)}>
            <Text variant="bodySm" color="textSecondary" text={company.industry.name} />
          </AnimatedBox>
        ) : (
          isPending && <Spinner size="small" alignSelf="flex-start" />
        )}
      </Box>
      <Box minWidth={FOLLOW_BUTTON_MIN_WIDTH} pointerEvents="box-none">
        {company ? (
          <AnimatedBox entering={detailSectionTransition(FadeIn, !wasLoaded)?.duration(timings.quick)}>
            <CompanyFollowButton company={company} />
          </AnimatedBox>
        ) : (
          <Spinner />
        )}
      </Box>
    </CardPressable>
  )
})
Group.displayName = "CompanyGroup"

/** Who offers the job. Nothing when the company can't be loaded. */
export const CompanyGroup = (props: CompanyGroupProps) => (
  <RecordContextProvider context={["comp", "sctn"]}>
    <Group {...props} />
  </RecordContextProvider>
)
