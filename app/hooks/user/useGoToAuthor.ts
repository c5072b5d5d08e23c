/*
 * Picks a page by the author's type and opens it with their key, but only when the returned
 * function is called.
 */
import { useNavigation } from "@react-navigation/native"
import type { Actor } from "@/models/post/ActorModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { assertUnreachable } from "@/utils/assertUnreachable"
import { usePush } from "@/utils/navigation/usePush"

/** Gives a function that opens the page of whoever has written something. */
export const useGoToAuthor = (author: Actor | null | undefined) => {
  const { account } = useStores().accountService
  const navigation = useNavigation()
  const push = usePush()

  return () => {
    // Nothing opens without an author, as for a deleted user.
    if (!author) return
    const { key, type } = author
    switch (type) {
      case "company":
        return push("companyProfile", { companyKey: key })
      case "department":
        return push("departmentDetail", { departmentKey: key })
      case "user":
        // While there is no account, no key matches, and even the user's own leads to userDetail.
        return key === account?.uid ? navigation.navigate("profile") : push("userDetail", { userKey: key })
      default:
        assertUnreachable(type)
    }
  }
}
