const bytesOf = (base64: string) => {
  const text = atob(base64)
  const bytes = new Uint8Array(text.length)
  for (let index = 0; index < text.length; index++) bytes[index] = text.charCodeAt(index)
  return bytes
}

/**
 * Sends a file to a signed address. The signature covers the headers, and the address isn't the server's own: the
 * API client, which adds some and the user's token among them, must stay out of it.
 */
export const uploadFileToBucket = async (url: string, base64: string, headers: Record<string, string>) => {
  const response = await fetch(url, { method: "PUT", headers, body: bytesOf(base64), credentials: "omit" })
  if (!response.ok) throw new Error(`The storage answered with status ${response.status}`)
}
