/*
 * Builds the list of actions for a department from its model, the signed-in account and the
 * contact details known so far. Opening the editor or a link is recorded under the caller's names.
 * The hook reads the model while rendering, so a component that uses it has to be an observer to
 * keep up with changes.
 */
import type { ActionItem } from "@/components/cover-image-header/actions/ActionItem"
import { useLinker } from "@/hooks/linking/useLinker"
import { useWebsiteLinker } from "@/hooks/linking/useWebsiteLinker"
import type { Department } from "@/models/department/DepartmentModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { isNotNull } from "@/utils/isNotNull"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"

/** What each place that offers the actions calls them in its records. */
type RecordNames = { edit: string; website: string; email: string }

/** What a student can do with a department, for its card's menu and its screen's header. */
export const useDepartmentActions = (department: Department, names: RecordNames): ActionItem[] => {
  const { account } = useStores().accountService
  const push = usePush()
  const { key, following, details, loggerMeta } = department
  // A department known from a list only may have no details yet; the empty object then leaves both
  // undefined.
  const { website, email } = details?.contactDetails ?? {}

  const record = (name: string) => logger.recordUserAction(name, key, loggerMeta)
  // Both link hooks run even without an address, as React needs the same hooks in the same order
  // on each render. The missing address is dealt with below.
  const websiteLink = useWebsiteLinker(website?.url, () => record(names.website))
  const openEmail = useLinker(email ? `mailto:${email.address}` : undefined, () => record(names.email))

  const edit: ActionItem = {
    icon: "pencil-square",
    tx: "department-detail.action.edit-profile",
    onPress: () => {
      push("studDash", { path: "/department-settings" })
      record(names.edit)
    },
  }
  // Kept to the menu, so getQuickActions finds the row incomplete and always adds the menu button.
  const follow: ActionItem = {
    icon: following ? "x-mark" : "plus",
    tx: following ? "department-detail.action.unfollow" : "department-detail.action.follow",
    excludeFromQuickActions: true,
    onPress: () => void department.toggleFollowing(),
  }
  const share: ActionItem = {
    icon: "share",
    tx: "department-detail.action.share",
    onPress: () => void department.share(),
  }
  // Stays undefined when the website hook gives no link.
  const visit: ActionItem | undefined = websiteLink && {
    icon: "globe-alt",
    tx: "department-detail.action.visit-website",
    onPress: websiteLink.linker,
  }
  // Built in any case, but returned only if there is an email address.
  const write: ActionItem = {
    icon: "envelope",
    tx: "department-detail.action.send-email",
    onPress: openEmail,
  }

  // The order decides which actions become buttons, as getQuickActions takes the first two that
  // aren't kept to the menu. An administrator gets edit and share; another student gets share and,
  // if there is a website, visit.
  return [account?.isAdmin(key) ? edit : null, follow, share, visit ?? null, email ? write : null].filter(
    isNotNull,
  )
}
