/** The library and the outline of the land, a good hundred kilobytes that only maps need. */
export const loadLeaflet = async () => {
  const [{ default: leaflet }, { default: land }] = await Promise.all([
    import("leaflet"),
    import("../../../../assets/map/land.json"),
    import("./styles"),
  ])
  return { leaflet, land }
}

export type LoadedLeaflet = Awaited<ReturnType<typeof loadLeaflet>>
