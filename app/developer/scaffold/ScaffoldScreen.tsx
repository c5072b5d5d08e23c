/*
 * Looks up the scaffold that the build settings name in three tables and draws what it finds,
 * along with a shortcut for signing in. An entry of the first table shows at once, while the other
 * two wait for an account.
 */
import type { ReactElement } from "react"
import { Box, SafeAreaBox } from "@/components/ComponentsIndex"
import { SCAFFOLD } from "@/config/buildSettings"
import { AuthenticatedScaffoldContainer } from "./AuthenticatedScaffoldContainer"
import { AUTHENTICATED_SCAFFOLDS } from "./authenticatedScaffolds"
import { MODAL_SCAFFOLDS } from "./modalScaffolds"
import { SCAFFOLDS } from "./scaffolds"
import { SignInShortcut } from "./SignInShortcut"

/**
 * The cast admits a name that the table lacks: the lookup then gives undefined, for which React
 * draws nothing.
 */
const find = (scaffolds: object) => (scaffolds as Record<string, ReactElement | undefined>)[SCAFFOLD]

/** One screen by itself, with sample data. */
export const ScaffoldScreen = () => {
  // Kept in a variable because the safe area must go too when there is no modal; left empty, it
  // would still claim its share of the height.
  const modal = find(MODAL_SCAFFOLDS)
  return (
    <Box flex={1}>
      <SignInShortcut />
      {find(SCAFFOLDS)}
      <AuthenticatedScaffoldContainer>
        {find(AUTHENTICATED_SCAFFOLDS)}
        {modal && (
          <SafeAreaBox flex={1} edges={["top"]}>
            {modal}
          </SafeAreaBox>
        )}
      </AuthenticatedScaffoldContainer>
    </Box>
  )
}
