const textOf = (value: unknown) => (typeof value === "string" && value ? value : undefined)

/** An error that stands for anything thrown, without the fields that may hold a request or its secrets. */
export const toError = (thrown: unknown): Error => {
  if (thrown instanceof Error) return thrown
  if (thrown === null || typeof thrown !== "object") return new Error(String(thrown))

  const { name, message } = thrown as { name?: unknown; message?: unknown }
  const error = new Error(textOf(message) ?? "Unknown failure")
  error.name = textOf(name) ?? "Error"
  return error
}

export const codeOf = (thrown: unknown): string | number | undefined => {
  const code = (thrown as { code?: unknown } | null | undefined)?.code
  return typeof code === "string" || typeof code === "number" ? code : undefined
}
