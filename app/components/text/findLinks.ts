export type TextPiece = { text: string; url?: string }

// The limits keep the search fast in texts without any spaces. An "å" may be an "a" with a mark.
const LINK =
  /\b(?:https?:\/\/|www\.)[\p{L}\d][^\s<>"]{0,2000}|(?:mailto:)?[\p{Script=Latin}\p{M}\w.+%-]{1,64}@(?:[\p{L}\d-]+\.)+\p{L}{2,}/giu

const CLOSING_BRACKETS: Record<string, string> = { ")": "(", "]": "[" }

const count = (text: string, character: string) => text.split(character).length - 1

const endsOutside = (link: string) => {
  const last = link.at(-1) ?? ""
  const opening = CLOSING_BRACKETS[last]
  return opening ? count(link, last) > count(link, opening) : /[.,;:!?…'”’»*_]/.test(last)
}

/** Leaves the end of a sentence to the sentence, and a bracket to whoever opened it. */
const trimEnd = (match: string) => {
  let link = match
  while (endsOutside(link)) link = link.slice(0, -1)
  return link
}

const toUrl = (link: string) => {
  if (/^(?:https?:\/\/|mailto:)/i.test(link)) return link
  return link.includes("@") && !/^www\./i.test(link) ? `mailto:${link}` : `http://${link}`
}

const toLabel = (link: string) =>
  link
    .replace(/^(?:https?:\/\/|mailto:)/i, "")
    .replace(/^www\./i, "")
    .replace(/\/$/, "")

/** Splits a text at its web and e-mail addresses. A bare domain name is none: "kl.18" would be one too. */
export const findLinks = (text: string): TextPiece[] => {
  const pieces: TextPiece[] = []
  let end = 0
  for (const match of text.matchAll(LINK)) {
    const link = trimEnd(match[0])
    pieces.push({ text: text.slice(end, match.index) }, { text: toLabel(link), url: toUrl(link) })
    end = match.index + link.length
  }
  return [...pieces, { text: text.slice(end) }].filter((piece) => piece.text)
}
