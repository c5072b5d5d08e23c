import type { StagedReply } from "../../backend/server/stagedReplies"

export type SeenRequest = {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  body: unknown
}

export type NextReply = Partial<StagedReply> & Pick<StagedReply, "path"> & { method: string }

/** Who writes or reacts: a student, a department or a company, by key. */
type Actor = { type: "user" | "department" | "company"; key: string }

/** The backend's own controls, for tests: what came in, and what it answers next. */
export const controlOf = (url: string) => {
  const send = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${url}/control${path}`, {
      method,
      headers: body === undefined ? {} : { "content-type": "application/json" },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    if (!response.ok)
      throw new Error(`${method} /control${path}: ${response.status} ${await response.text()}`)
    return response
  }
  const read = async <Reply>(method: string, path: string, body?: unknown) =>
    (await (await send(method, path, body)).json()) as Reply

  return {
    reset: () => send("POST", "/reset"),
    replyWith: (reply: NextReply) => send("POST", "/replies", reply),
    requests: async (path?: string): Promise<SeenRequest[]> => {
      const all = (await (await send("GET", "/requests")).json()) as SeenRequest[]
      return all.filter((request) => request.method !== "OPTIONS" && (!path || request.path === path))
    },
    mails: async () => (await (await send("GET", "/mails")).json()) as { to: string; link: string }[],
    forgetRequests: () => send("DELETE", "/requests"),
    setFlags: (flags: Record<string, boolean>) => send("PATCH", "/flags", flags),
    changeUser: (email: string, changes: Record<string, unknown>) =>
      send("PATCH", `/users/${encodeURIComponent(email)}`, changes),

    /** What a ticket costs, how many are left, and when the sale begins and ends. */
    changeTicketType: (
      ticketTypeKey: string,
      changes: { price?: number; available?: number; opensInSeconds?: number; closesInSeconds?: number },
    ) => send("PATCH", `/ticket-types/${ticketTypeKey}`, changes),
    tickets: () =>
      read<{ ticketKey: string; ticketTypeKey: string; price: number; consumedAt: number | null }[]>(
        "GET",
        "/tickets",
      ),
    refund: (ticketKey: string) => send("POST", `/tickets/${ticketKey}/refund`),
    purchases: () =>
      read<{ cartKey: string; status: string; refusal: string | null; paidAt: number | null }[]>(
        "GET",
        "/purchases",
      ),
    /** How long the shop takes over each purchase from now on. */
    setProcessingTime: (processingMs: number) => send("PATCH", "/purchases", { processingMs }),
    /** How long after a payment the shop hears of it, from now on. */
    setApprovalTime: (approvalMs: number) => send("PATCH", "/purchases", { approvalMs }),
    finishOrders: () => send("POST", "/purchases/finish"),
    expireReservations: () => send("POST", "/purchases/expire"),
    /** For the link `ticketScanner/{activityKey}/{sessionId}`. */
    openScanSession: (activityKey: string) =>
      read<{ sessionId: string }>("POST", "/scan-sessions", { activityKey }),
    reviewMembership: (review: {
      email: string
      membershipTypeKey: string
      status: "awaiting_completion" | "rejected" | "needs_more_info"
      note?: string
      needsMoreInfoReason?: "answers" | "other"
    }) => send("POST", "/memberships/review", review),
    /** Without an address: for whoever opens `membershipInvite/{membershipApplicationKey}` first. */
    inviteMember: (membershipTypeKey: string, email: string | null = null) =>
      read<{ membershipApplicationKey: string }>("POST", "/memberships/invite", { membershipTypeKey, email }),

    /** What others write and how they react, such as `{ type: "user", key: "user-otto" }`. */
    writePost: (post: {
      actor: Actor
      target: { type: "activity" | "department" | "company"; key: string }
      message: string
    }) => read<{ postKey: string }>("POST", "/posts", post),
    writeComment: (comment: { actor: Actor; postKey: string; message: string }) =>
      read<{ postCommentKey: string }>("POST", "/comments", comment),
    react: (reaction: {
      actor: Actor
      target: { type: "post" | "post_comment"; key: string }
      type: "thumbs_up" | "fire" | "red_heart" | "party_popper"
    }) => send("POST", "/reactions", reaction),
    /** Tells a user of something, also by a push message. What is left out is as in the sample of that kind. */
    notify: (notification: {
      email: string
      eventType: string
      metadata?: Record<string, string | string[]>
      fallbackMessage?: string
      fallbackPath?: string
    }) => read<{ notificationKey: string }>("POST", "/notifications", notification),
    answerQuestion: (activityKey: string, question: string, answer: string) =>
      send("POST", "/answers", { activityKey, question, answer }),
  }
}
