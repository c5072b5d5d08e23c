import { compareStructural } from "mobx"
import { getSnapshot } from "mobx-state-tree"

import { AccountConfigModel, type AccountConfigSnapshot } from "./AccountConfigModel"
import { toAccountConfigSnapshot } from "./toAccountConfigSnapshot"

/** Their entries are kept one by one. */
const isMap = (name: string) => name === "surveys" || name === "hasVisited"

/**
 * The configuration to save. The server replaces the whole, so what hasn't changed goes back as it came:
 * other versions of the app may read more of it than this one.
 */
export const toAccountConfigDto = ({ received, ...config }: AccountConfigSnapshot) => {
  const sent: Record<string, unknown> = received ?? {}
  const before: Record<string, unknown> = {
    ...getSnapshot(AccountConfigModel.create(toAccountConfigSnapshot(sent))),
  }
  const changes = Object.entries(config)
    .filter(([name, value]) => !(name in sent) || !compareStructural(value, before[name]))
    .map(([name, value]) => [name, isMap(name) ? { ...Object(sent[name]), ...Object(value) } : value])
  return { ...sent, ...Object.fromEntries(changes) }
}
