/** The icons of the actions that cards and headers share. */
export const ActionIcon = { Save: "bookmark", Share: "share" } as const
