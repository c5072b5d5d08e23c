/** How a website is shown, and the address it opens, from what its owner typed. */
export const getLinkLabelAndUrl = (website: string) => {
  if (!website.startsWith("http")) return { label: website, url: `http://${website}` }
  const scheme = website.startsWith("https") ? "https://" : "http://"
  return { label: website.slice(scheme.length), url: website }
}
