/*
 * Builds the list of actions for a company from its current state and the contact details given.
 * Connecting and following are toggles whose icon and text follow the company's flags, sharing is
 * always offered, and the website and e-mail entries depend on the contact. The hooks run
 * unconditionally; absent entries are dropped only when the list is put together.
 */
import type { ActionItem } from "@/components/cover-image-header/actions/ActionItem"
import { useLinker } from "@/hooks/linking/useLinker"
import { useWebsiteLinker } from "@/hooks/linking/useWebsiteLinker"
import type { Company } from "@/models/company/CompanyModel"
import { isNotNull } from "@/utils/isNotNull"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useConnectPress } from "./connect/useConnectPress"

/** Empty texts count as missing. */
type Contact = { website?: string; email?: string }

/** What a student can do with a company, for its card's menu and its screen's header. */
export const useCompanyActions = (company: Company, { website, email }: Contact): ActionItem[] => {
  const context = useRecordContext()
  // Read while rendering, so the calling component has to be an observer for the labels to follow
  // a change.
  const { following, isConnected } = company
  const recordLink = (target: string) =>
    void company.record({ action: "opn", element: "actn_itm", target, context })

  const pressConnect = useConnectPress(company, "men_cnct")
  const websiteLink = useWebsiteLinker(website, () => recordLink("comp_web"))
  // Called even without an address, since hooks must run on each render; the entry itself is left
  // out at the end.
  const openEmail = useLinker(email ? `mailto:${email}` : undefined, () => recordLink("comp_eml"))

  const connect: ActionItem = {
    icon: isConnected ? "disconnect" : "connect",
    tx: isConnected ? "career.company-profile.action.disconnect" : "career.company-profile.action.connect",
    excludeFromQuickActions: true,
    onPress: pressConnect,
  }
  const follow: ActionItem = {
    icon: following ? "x-mark" : "plus",
    tx: following ? "career.company-profile.action.unfollow" : "career.company-profile.action.follow",
    excludeFromQuickActions: true,
    onPress: () => void company.toggleFollowing({ element: "men_flw", context }),
  }
  const share: ActionItem = {
    icon: "share",
    tx: "career.company-profile.action.share",
    onPress: () => void company.share(context),
  }
  const visit: ActionItem | undefined = websiteLink && {
    icon: "globe-alt",
    tx: "career.company-profile.action.visit-website",
    onPress: websiteLink.linker,
  }
  const write: ActionItem = {
    icon: "envelope",
    tx: "career.company-profile.action.send-email",
    onPress: openEmail,
  }

  // The order here is the order of the returned actions. For an empty e-mail the conditional gives
  // null, where `email && write` would leave an empty text in the list.
  return [company.profile && connect, follow, share, visit ?? null, email ? write : null].filter(isNotNull)
}
