/*
 * Builds a two-screen stack for editing the profile, with subjectAreaSelect as a modal over
 * profileEditor.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { UserProfileFormProvider } from "@/modules/ModulesIndex"
import { ProfileEditorScreen, SubjectAreasScreen } from "@/screens/ScreensIndex"
import type { ProfileEditorStackParamList } from "@/utils/navigation/routes"
import { modal, noHeader } from "@/utils/navigation/screenOptions"

const Stack = createNativeStackNavigator<ProfileEditorStackParamList>()

/**
 * The form provider has to stay above the navigator: within a single screen, the other one would
 * have no access to the same form.
 */
export const ProfileEditorStackNavigator = () => (
  <UserProfileFormProvider>
    <Stack.Navigator screenOptions={noHeader}>
      <Stack.Screen name="profileEditor" component={ProfileEditorScreen} />
      <Stack.Screen name="subjectAreaSelect" component={SubjectAreasScreen} options={modal} />
    </Stack.Navigator>
  </UserProfileFormProvider>
)
