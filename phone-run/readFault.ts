const PLACE = /^ +at /
/** In the app, or in what the student does with it. */
const OWN_PLACE = /(?:at |\()(?:app\/|e2e\/|phone-run\/buyTicket)/
const LONGEST = 10

/** What went wrong, and where: in our own code, if the fault passed through it. */
export const readFault = (fault: unknown, locate: (stack: string) => string) => {
  const { stack = String(fault), componentStack = "" } = fault as {
    stack?: string
    componentStack?: string
  }
  const lines = locate(`${stack}\n${componentStack}`)
    .replaceAll(`${process.cwd()}/`, "")
    .split("\n")
    .filter(Boolean)
  const places = lines.filter((line) => PLACE.test(line))
  const own = places.filter((line) => OWN_PLACE.test(line))
  return {
    message: lines.filter((line) => !PLACE.test(line)).join("\n"),
    places: (own.length > 0 ? own : places).slice(0, LONGEST),
  }
}
