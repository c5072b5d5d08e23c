/** The site whose videos play in its own embedded player. */
export const VIDEO_SHORT_LINK_HOST = process.env.EXPO_PUBLIC_VIDEO_SHORT_LINK_HOST || "youtu.be"
export const VIDEO_EMBED_ORIGIN = process.env.EXPO_PUBLIC_VIDEO_EMBED_ORIGIN || "https://www.youtube.com"
