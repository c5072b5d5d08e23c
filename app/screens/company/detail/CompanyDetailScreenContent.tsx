/*
 * Shows a company's logo, name, contact details and offers in a scroller with a header of actions.
 * The company is also put into CompanyDetailScreenProvider, because the scroller receives the
 * actions as a component and passes no company along here: they find it through the context.
 */
import { useRef } from "react"
import { StyleSheet, type View } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, Text } from "@/components/ComponentsIndex"
import type { Company } from "@/models/company/CompanyModel"
import {
  CompanyContact,
  CompanyDetailScreenProvider,
  CompanyOffersSection,
  CoverImageScroller,
} from "@/modules/ModulesIndex"
import { useDetailRecord } from "@/utils/records/useDetailRecord"
import { CompanyDetailScreenActions } from "./CompanyDetailScreenActions"

/** The page of a company without a profile. */
export const CompanyDetailScreenContent = observer(({ company }: { company: Company }) => {
  // Shared with the scroller, which gets the same ref as the box around the heading. That box is
  // not collapsable, as Android could otherwise drop its native view and leave nothing to measure.
  const titleRef = useRef<View>(null)
  useDetailRecord(company.viewRecordData)

  return (
    <CompanyDetailScreenProvider value={company}>
      <CoverImageScroller
        avatarProps={{ source: company.logo.get("lg") }}
        title={company.name}
        titleRef={titleRef}
        ActionsComponent={CompanyDetailScreenActions}
        extendsToBottomEdge
      >
        <Box paddingHorizontal="screenPadding" gap="contentMarginLg" style={styles.content}>
          <Box ref={titleRef} collapsable={false}>
            <Text role="heading" variant="bodyLgBold" text={company.name} numberOfLines={2} />
          </Box>
          <CompanyContact company={company} />
          <CompanyOffersSection company={company} />
        </Box>
      </CoverImageScroller>
    </CompanyDetailScreenProvider>
  )
})

/**
 * Moves the content down as drawn, while its place in the layout stays the same.
 */
const styles = StyleSheet.create({ content: { top: 56 } })
