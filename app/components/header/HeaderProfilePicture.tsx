import { useNavigation } from "@react-navigation/native"
import { ProfilePicture } from "@/components/avatar/ProfilePicture"

/** The student's picture at the end of a header, which opens the profile. */
export const HeaderProfilePicture = () => {
  const navigation = useNavigation()
  return <ProfilePicture onPress={() => navigation.navigate("profile")} />
}
