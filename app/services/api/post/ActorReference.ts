/** Names to the server who does something. */
export type ActorReference = { type: "user" | "department" | "company"; key: string }
