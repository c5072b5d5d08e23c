export const ROOT_ZYR_NODE_KEY = "ROOT_NODE"

/** The bare root of the organisation tree. Each run and each sign-in starts with it alone. */
export const rootZyrNode = {
  key: ROOT_ZYR_NODE_KEY,
  name: "Root",
  type: "root",
  __unsafeParent: null,
} as const
