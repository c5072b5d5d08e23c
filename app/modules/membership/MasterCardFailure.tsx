/*
 * Replaces the card's content after a failed load with a message, announced as an alert, and a
 * button that calls the given retry.
 */
import { Box, IconButton, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"

export const MasterCardFailure = ({ retry }: { retry: () => void }) => (
  <Box alignItems="center" gap="contentMarginSm">
    <Text role="alert" tx="error.generic:one-line" color="membershipCardText" textAlign="center" />
    <IconButton
      name="refresh"
      aria-label={translate("accessibility.refresh")}
      iconColorOverride="membershipCardText"
      onPress={retry}
    />
  </Box>
)
