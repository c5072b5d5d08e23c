import dayjs, { type ConfigType } from "dayjs"

/** Swedish has no comma after the day of the week, nor before the year. */
export const formatDay = (date: ConfigType, format: string) =>
  dayjs(date).format(dayjs.locale() === "sv" ? format.replace(/,(?= D| YYYY)/, "") : format)
