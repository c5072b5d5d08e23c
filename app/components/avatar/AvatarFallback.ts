/** What stands in for a missing picture: the letter of a name, in colours that stay with its owner. */
export type AvatarFallback = { text: string; watermark: number }
