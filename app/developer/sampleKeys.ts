import { CompanyKey } from "@/theme/wellKnownKeys"

/** Records that the developer tools show screens with. */
export const sampleKeys = {
  activity: "spex-premiere",
  ticketActivity: "club-night",
  transferActivity: "club-night",
  company: CompanyKey.Quazzo,
  offerCompany: "angan-kaffebar",
  department: "klubb-kajplats",
  job: "game-programmer",
  membershipType: "robot-builder",
  notification: "notification-system-message",
  offer: "angan-coffee",
  codeOffer: "talvenor-night-train",
  post: "spex-costumes",
  user: "user-otto",
  zyrNode: "fyrisvalla-universitet",
}
