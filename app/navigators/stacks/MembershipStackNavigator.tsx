/*
 * Builds the stack that opens on membershipTypes and shares the commonStack routes with other
 * stacks.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { MembershipExplorerScreen } from "@/screens/ScreensIndex"
import type { MembershipStackParamList } from "@/utils/navigation/routes"
import { noHeader } from "@/utils/navigation/screenOptions"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { commonStack } from "./commonStack"
import { pageRouter } from "./pageRouter"

const Stack = createNativeStackNavigator<MembershipStackParamList>()

/**
 * The provider stands outside the navigator, which takes only screens, groups and fragments as
 * children; so one record context covers the whole stack.
 */
export const MembershipStackNavigator = () => (
  <RecordContextProvider context="mshp_tb">
    <Stack.Navigator screenOptions={noHeader} UNSTABLE_router={pageRouter}>
      <Stack.Screen name="membershipTypes" component={MembershipExplorerScreen} />
      {commonStack(Stack)}
    </Stack.Navigator>
  </RecordContextProvider>
)
