/** As much of an update's manifest as the app reads. */
export type UpdateManifest = {
  extra?: { expoClient?: { extra?: { criticalIndex?: unknown } } }
}

export const manifestWith = (criticalIndex: unknown): UpdateManifest => ({
  extra: { expoClient: { extra: { criticalIndex } } },
})

/** The number that `app.config.ts` gave the update; 0 without one. */
export const criticalIndexOf = (manifest: UpdateManifest | undefined): number => {
  const index = manifest?.extra?.expoClient?.extra?.criticalIndex
  return typeof index === "number" ? index : 0
}
