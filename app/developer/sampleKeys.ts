import { CompanyKey } from "@/theme/wellKnownKeys"

/** Records that the developer tools show screens with. */
export const sampleKeys = {
  activity: "spex-premiere",
  ticketActivity: "club-night",
  transferActivity: "club-night",
  company: CompanyKey.Quazzo,
  department: "klubb-kajplats",
  job: "game-programmer",
  membershipType: "choir-singer",
  notification: "notification-system-message",
  offer: "angan-coffee",
  post: "spex-costumes",
  user: "user-otto",
  zyrNode: "norrskens-universitet",
}
