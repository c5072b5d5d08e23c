/**
 * Makes small HTML pages, with helpers to escape text and to recognise web addresses.
 */
const entities: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&#39;",
}

/**
 * One pass over the text, so that the `&` of a fresh `&lt;` isn't escaped again. The pattern and
 * `entities` must list the same characters.
 */
export const escapeHtml = (value: string) => value.replace(/[&<>"']/g, (character) => entities[character]!)

/**
 * The scheme is tested apart because `URL.canParse` also accepts `javascript:` addresses.
 */
export const isWebAddress = (value: unknown): value is string =>
  typeof value === "string" && /^https?:\/\//i.test(value) && URL.canParse(value)

/** A small page. `content` is HTML: escape what comes from outside. */
export const htmlPage = (title: string, content: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>body{font:17px/1.5 system-ui;max-width:26em;margin:3em auto;padding:0 1em}input,button{font:inherit}</style>
<h1>${escapeHtml(title)}</h1>
${content}
</html>`
