/**
 * Lists the app's link roots and cuts them from links.
 */
export const linkPrefixes = () => [__ENV__.BRANCH_ROOT_URL, __ENV__.DYNAMIC_LINKS_ROOT_URL]

export const removePrefixes = (url: string) =>
  linkPrefixes().reduce((path, prefix) => path.replace(prefix, ""), url)
