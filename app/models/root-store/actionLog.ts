import { addMiddleware, getPath, getType, isStateTreeNode } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"
import { maskSecrets } from "@/utils/secrets"

import type { RootStore } from "./RootStore"

/** Their arguments hold passwords, tokens, sessions or cards. An action that takes one belongs in here. */
const MASKED_ACTIONS = new Set([
  "signIn",
  "signup",
  "reauthenticateUser",
  "consumeTicket",
  "setInitialLinkPath",
  "setAwaitingPayment",
  "setPaymentIntentParams",
  "setPaymentMethod",
  "syncMembership",
  "updateFCMToken",
])

/** A longer list takes its time to write down, for a log that keeps the beginning only. */
const LONGEST_LIST = 100

/** Nodes are only named: as JSON, one of them may be the whole tree. */
const nameNodes = (value: unknown): unknown => {
  if (isStateTreeNode(value)) return `[${getType(value).name}]`
  if (!Array.isArray(value)) return value
  return value.length > LONGEST_LIST ? `[${value.length} items]` : value.map(nameNodes)
}

const describeArguments = (name: string, args: unknown[]) =>
  MASKED_ACTIONS.has(name)
    ? "a secret"
    : args.map((arg) => JSON.stringify(maskSecrets(nameNodes(arg)), null, 2)).join(", ")

/** Logs each action that is called from outside the stores. */
export const logActions = (rootStore: RootStore) =>
  addMiddleware(
    rootStore,
    (call, next) => {
      if (call.type === "action" && call.id === call.rootId) {
        const { name, args } = call
        const text = `Action ${name} (${getPath(call.context) || "unknown path"})`
        logger.log(args.length > 0 ? `${text} was called with ${describeArguments(name, args)}` : text)
      }
      next(call)
    },
    false,
  )
