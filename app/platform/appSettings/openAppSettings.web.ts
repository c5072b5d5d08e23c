/** Always fails: callers then say what to change. */
export const openAppSettings = async (): Promise<void> => {
  throw new Error("A page can't open the browser's settings")
}
