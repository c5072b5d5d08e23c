/** A short link leads to its long address by a redirect. A long address is already there. */
export const resolveShortLink = async (url: string) =>
  new URL(url).searchParams.has("page") ? url : (await fetch(url)).url
