/*
 * Names who acts by a type and a key, checks that shape in requests and compares actors. Here the
 * key alone is not enough, as it is read together with the type.
 */
import type { FastifyRequest } from "fastify"

import { ApiError } from "../server/ApiError"
import { object, oneOf, text } from "../server/schemas"

/** Whoever writes or reacts. */
export type Actor = { type: "user" | "department" | "company"; key: string }

export const actorSchema = object({ type: oneOf("user", "department", "company"), key: text })

export const user = (key: string): Actor => ({ type: "user", key })
export const department = (key: string): Actor => ({ type: "department", key })
export const company = (key: string): Actor => ({ type: "company", key })

/**
 * Compares the contents, since actors are built anew and two equal ones are seldom the same
 * object.
 */
export const isSameActor = (one: Actor, other: Actor) => one.type === other.type && one.key === other.key

/** Students write and react as themselves only. */
export const checkActor = ({ uid }: FastifyRequest, actor: Actor) => {
  // A department or company fails here even when its key equals the uid, because the type differs.
  if (!isSameActor(actor, user(uid))) throw new ApiError(403, "The actor must be the signed-in user")
}
