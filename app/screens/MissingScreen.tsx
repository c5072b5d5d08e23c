import { NavigationContext } from "@react-navigation/native"
import { useContext } from "react"
import { Box } from "@/components/box/Box"
import { LeaveButton } from "@/components/header/LeaveButton"
import { useDetailHeaderDimensions } from "@/components/header/useDetailHeaderDimensions"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"

/** Stands in for a screen whose code couldn't be loaded. */
export const MissingScreen = ({ retry }: { retry: () => void }) => {
  const header = useDetailHeaderDimensions({})
  const canGoBack = useContext(NavigationContext)?.canGoBack()
  return (
    <Box flex={1} backgroundColor="background">
      <Box paddingHorizontal="screenPadding" alignItems="flex-start" style={header}>
        {canGoBack && <LeaveButton />}
      </Box>
      <Box flex={1} alignItems="center" justifyContent="center" gap="contentMarginSm" padding="screenPadding">
        <Text role="alert" textAlign="center" tx="error.connection.generic" />
        <Pressable padding="containerPaddingMd" onPress={retry}>
          <Text variant="bodyMdBold" color="accentPrimary" tx="button.retry" />
        </Pressable>
      </Box>
    </Box>
  )
}
