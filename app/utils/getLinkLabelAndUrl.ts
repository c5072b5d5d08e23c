const SCHEME = /^https?:\/\//i

/** How a website is shown, and the address it opens, from what its owner typed. */
export const getLinkLabelAndUrl = (website: string) => ({
  label: website.replace(SCHEME, ""),
  url: SCHEME.test(website) ? website : `http://${website}`,
})
