/*
 * Makes up a profile for a student from the user key alone, without storing any. Each trait asks
 * with a text of its own, so a bio and a website are drawn separately.
 */
import { fraction, pick } from "../pictures/pick"
import { orgNodes } from "./orgNodes"

const bios = [
  "Climbs, bakes, forgets where the bike is parked.",
  "Second year, first flat, third attempt at sourdough.",
  "Plays the trombone. Sorry, neighbours.",
  "Ask me about mushrooms.\nOr about anything else, but then I may steer back to mushrooms.",
  "Here for the coffee. And for the degree, of course.",
  "Usually in the study hall, sometimes awake.",
]

/**
 * Students are placed in a section, not directly in a union or school; the levels above follow
 * from the node's parentKey.
 */
const sections = orgNodes.filter(({ type }) => type === "section")

/** What the other students tell about themselves. Some keep it short. */
export const profileOf = (userKey: string) => {
  const has = (what: string, share: number) => fraction(`${userKey} ${what}`) < share
  return {
    bio: has("bio", 0.7) ? pick(`${userKey} words`, bios) : null,
    instagramUrl: has("instagram", 0.5) ? `https://www.instagram.com/example.${userKey}` : null,
    websiteUrl: has("website", 0.2) ? `https://${userKey}.example` : null,
    orgNodeKey: pick(`${userKey} section`, sections).orgNodeKey,
  }
}
