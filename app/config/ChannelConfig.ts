/** The servers, link roots and identifiers that a build of one release channel talks to. */
export type ChannelConfig = {
  APP_ENV: string
  SERVER_BASE_URL: string
  API_URL: string
  AUTH_URL: string
  WS_API_URL: string
  BRANCH_ROOT_URL: string
  DYNAMIC_LINKS_ROOT_URL: string
  DYNAMIC_LINKS_FALLBACK_URL: string
  BUNDLE_ID: string
  PACKAGE_NAME: string
  STUD_DASH_URL: string
  COMP_DASH_URL: string
  REDIRECT_ROOT_URL: string
}
