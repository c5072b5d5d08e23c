/** Browsers send a user agent of their own, and complain at each request that brings another. */
export const userAgentHeader: Record<string, string> = {}
