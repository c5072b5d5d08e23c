import { execFileSync } from "node:child_process"

import { root } from "../scripts/run.mjs"
import { compareRounds } from "./rounds.mjs"

/** Runs in the unit tests' environment, which can load the stores without a phone or a page. */
export const benchStateChange = async () => {
  const output = execFileSync("npx", ["jest", "--config", "bench/jest.config.js", "--silent=false"], {
    cwd: root,
    encoding: "utf8",
    stdio: ["ignore", "pipe", "pipe"],
  })
  const rounds = JSON.parse(/rounds: (.+)/.exec(output)[1])
  return [
    {
      name: "One small change with 10,000 entities against 10",
      ...compareRounds(
        rounds,
        ({ large }) => large,
        ({ small }) => small,
      ),
      goal: 1.5,
    },
  ]
}
