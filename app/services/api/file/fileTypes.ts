/** The image types that the server accepts. */
export const fileTypes = ["image/jpeg", "image/png", "image/webp", "image/jpg"] as const

export type FileType = (typeof fileTypes)[number]
