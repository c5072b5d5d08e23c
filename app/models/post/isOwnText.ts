import { Time } from "@/utils/Time"

type Text = { author: { key: string } | null; createdAt: number; message: string }

/** Whether the server has this text from what the user has just sent. Clocks may differ, by a time zone even. */
export const isOwnText =
  (message: string, userKey: string | undefined, sentAt = Date.now()) =>
  (text: Text) =>
    text.message === message && text.author?.key === userKey && text.createdAt > sentAt - Time.DAY
