/** Milliseconds since 1970 of an optional server date, which may be a text or already such a number. An unreadable one counts as none. */
export const nullableDateMapper = (date: string | number | null | undefined) =>
  date ? new Date(date).getTime() || null : null
