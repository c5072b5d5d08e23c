/** Posts after the last one, from there back in time. */
export type PostPage = { lastPostKey?: string; sortOrder?: "desc"; limit: number }
