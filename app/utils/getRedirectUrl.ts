/** Sends a link to a partner through the redirect service, which counts it, while that is switched on. */
export const getRedirectUrl = (url: string): string =>
  __FLAGS__.AD_REDIRECTS_2 ? `${__ENV__.REDIRECT_ROOT_URL}?continueTo=${encodeURIComponent(url)}` : url
