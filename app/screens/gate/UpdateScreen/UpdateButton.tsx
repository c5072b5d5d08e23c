/*
 * A button that leads to the store, kept in a module of its own so that UpdateScreen can load it
 * lazily.
 */
import { Button } from "@/components/button/Button"
import { STORE_URL } from "@/config/buildSettings"
import { useLinker } from "@/hooks/linking/useLinker"

/** Opens the app's page in the store. */
const UpdateButton = () => {
  const openStore = useLinker(STORE_URL)
  return <Button variant="light" tx="update-screen.update-app:button-text" onPress={openStore} />
}

/**
 * React's `lazy` takes the default export.
 */
export default UpdateButton
