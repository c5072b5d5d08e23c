/*
 * Signs out through the auth service on press, and keeps no state of its own.
 */
import { Button } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

export const SignOutButton = () => {
  const { authService } = useStores()
  return <Button variant="secondary" text="Sign out" onPress={() => authService.signOut()} />
}
