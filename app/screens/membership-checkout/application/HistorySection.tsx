/*
 * Draws the status updates of an application as a timeline inside an accordion, in the order in
 * which the model holds them. Each entry has an icon, a time and a label that depends on both the
 * status and the application's type, and a note set off by a thin line if there is one. The
 * connecting dots are drawn above each entry but the first, so three updates get two connectors.
 */
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, Icon, Text, TimelineEllipse } from "@/components/ComponentsIndex"
import type { MembershipApplicationWithDetails } from "@/models/membership/MembershipApplicationModel"
import { DetailAccordionItem } from "@/modules/ModulesIndex"
import { getHistoryLabelTx } from "./getHistoryLabelTx"

const ICON_SIZE = 24
/**
 * Taken as the width of the connector when it is centred below. It does not size the connector
 * itself, so the two have to agree.
 */
const DOT_SIZE = 4

export const HistorySection = observer(
  ({ application }: { application: MembershipApplicationWithDetails }) => (
    <DetailAccordionItem titleTx="membership-application.detail-screen.history-section.title">
      <Box paddingBottom="containerPaddingMd">
        {application.details.statusUpdates.map(({ status, note, timestampLabel }, index) => (
          <Box key={index}>
            {index > 0 && <TimelineEllipse marginTop="relatedContentMargin" style={styles.ellipse} />}
            <Box flexDirection="row" gap="relatedContentMarginLg">
              <Icon name="information-circle" size={ICON_SIZE} />
              <Box flex={1} gap="relatedContentMarginSm">
                <Text text={timestampLabel} variant="bodySm" color="textSecondary" />
                <Text tx={getHistoryLabelTx(status, application.type)} />
                {note && (
                  <Box
                    paddingLeft="containerPaddingMd"
                    borderLeftWidth={StyleSheet.hairlineWidth}
                    borderLeftColor="timelineEllipse"
                  >
                    <Text text={note} variant="bodyMdItalic" />
                  </Box>
                )}
              </Box>
            </Box>
          </Box>
        ))}
      </Box>
    </DetailAccordionItem>
  ),
)

/**
 * Puts the connector under the middle of the icon column: (24 - 4) / 2 gives a left margin of 10.
 */
const styles = StyleSheet.create({ ellipse: { marginLeft: (ICON_SIZE - DOT_SIZE) / 2 } })
