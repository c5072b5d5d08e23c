import { Box, DetailHeader, HyperLink, Screen, Text } from "@/components/ComponentsIndex"
import { SUPPORT_EMAIL_ADDRESS } from "@/config/buildSettings"
import { translate } from "@/i18n/I18nIndex"
import { getLinkLabelAndUrl } from "@/utils/getLinkLabelAndUrl"

/** For those who run a department and look for it among the students' places. */
export const DepartmentUserInfoScreen = () => (
  <Screen preset="scroll">
    <DetailHeader modal removeBorder headerTx="department-user-info.header-text" />
    <Box padding="screenPadding" gap="contentMarginSm">
      <Text role="heading" variant="bodyLgBold" tx="department-user-info.info-text-heading" />
      <HyperLink
        text={translate("department-user-info.info-text-body", {
          dashboardAddress: getLinkLabelAndUrl(__ENV__.STUD_DASH_URL).label,
          supportAddress: SUPPORT_EMAIL_ADDRESS,
        })}
      />
    </Box>
  </Screen>
)
