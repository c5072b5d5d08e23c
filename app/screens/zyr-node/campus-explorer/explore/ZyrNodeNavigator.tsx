/*
 * Builds the stack behind the explorer tab. It opens on the school, the first screen declared, and
 * shows other nodes by the key in their route.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import { noHeader } from "@/utils/navigation/screenOptions"
import { SchoolDetail } from "./SchoolDetail"
import { ZyrNodeDetailContainer } from "./ZyrNodeDetailContainer"
import { ZyrNodeNavigatorHeader } from "./ZyrNodeNavigatorHeader"

/**
 * The school takes no key: it is read from the account.
 */
const Stack = createNativeStackNavigator<{ school: undefined; zyrNode: { zyrNodeKey: string } }>()

/** Walks the tree below the student's school, one screen a node, under one row of breadcrumbs. */
export const ZyrNodeNavigator = () => {
  useViewLogger("campus_browser_explore_tab")
  // The layout wraps the stack as a whole, so the breadcrumbs stay put while screens come and go
  // below them.
  return (
    <Stack.Navigator
      screenOptions={noHeader}
      layout={({ navigation, children }) => (
        <>
          <ZyrNodeNavigatorHeader navigation={navigation} />
          {children}
        </>
      )}
    >
      <Stack.Screen name="school" component={SchoolDetail} />
      <Stack.Screen name="zyrNode" component={ZyrNodeDetailContainer} />
    </Stack.Navigator>
  )
}
