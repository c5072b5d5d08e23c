import { updates } from "../updates/updates"
import type { CodeLoading } from "./contract"

/** On phones the whole app is there from the start. Only in development does code come over the network. */
export const codeLoading: CodeLoading = {
  start: () => {},
  mend: async () => "connection",
  renew: () => void updates.restart(),
}
