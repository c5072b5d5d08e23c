import { parseAddress } from "./parseAddress"

/** Handed to another program; a new tab for them would stay empty. */
const PROGRAMS = ["mailto:", "tel:"]

export const openUrl = async (url: string): Promise<void> => {
  const { protocol, href } = parseAddress(url)

  if (PROGRAMS.includes(protocol)) window.location.assign(href)
  else window.open(href, "_blank", "noopener,noreferrer")
}
