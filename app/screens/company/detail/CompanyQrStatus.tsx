/*
 * Tells how the check of a scanned code stands: a spinner while it runs, a warning when it failed,
 * an alert when the code is not active. CompanyDetailScreen draws this for every outcome but true.
 * Only the last case can offer a way on, a button to the list of companies, and only to an account
 * with careers enabled.
 */
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { Box, Button, DetailHeader, Icon, Spinner, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

const ICON_SIZE = 72

/** Stands in for a company while its code is being checked, and when the code doesn't count. */
export const CompanyQrStatus = observer(({ isActive }: { isActive: false | "error" | undefined }) => {
  const navigation = useNavigation()
  const { account } = useStores().accountService
  // Undefined means no answer yet and has to be told apart from false, which is an answer; a plain
  // falsy test would leave an inactive code spinning.
  if (isActive === undefined)
    return (
      <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="background">
        <Spinner />
      </Box>
    )

  // Goes down through the tabs and the career stack to the companies tab. With pop, a
  // careerExplorer already in that stack is returned to, instead of a second one being put on top.
  const showCompanies = () =>
    navigation.navigate("bottomTabs", {
      screen: "careerStack",
      params: { screen: "careerExplorer", pop: true, params: { screen: "companiesTab" } },
    })
  const hasFailed = isActive === "error"
  return (
    <>
      <DetailHeader
        removeBorder
        headerTx={`career.company-profile.${hasFailed ? "connect-qr-error" : "invalid-connect-qr"}.header-text`}
      />
      <Box flex={1} alignItems="center" justifyContent="center" padding="screenPadding">
        <Icon
          name={hasFailed ? "exclamation-triangle" : "x-circle"}
          solid
          size={ICON_SIZE}
          color={hasFailed ? "statusWarningDot" : "iconAlert"}
        />
        <Text
          role="alert"
          variant="bodyLgBold"
          textAlign="center"
          tx={
            hasFailed
              ? "career.company-profile.connect-qr-error.message"
              : "career.company-profile.invalid-connect-qr.info"
          }
        />
        {!hasFailed && account?.hasCareerEnabled && (
          <Button
            margin="contentMarginLg"
            tx="career.company-profile.invalid-connect-qr.go-to-companies:button-text"
            onPress={showCompanies}
          />
        )}
      </Box>
    </>
  )
})
