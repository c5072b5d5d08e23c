/** Writes a key so that it stays one segment of a path, whatever a link or a reply put into it. */
export const pathSegment = (key: string) => {
  if (key === "" || key === "." || key === "..") throw new Error(`"${key}" can't be part of a path`)
  return encodeURIComponent(key)
}
