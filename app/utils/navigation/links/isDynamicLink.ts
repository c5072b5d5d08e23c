import { channels } from "@/config/channels"

/** Whether an address stands under the app's own link root. Builds for testing know the test servers' as well. */
export const isDynamicLink = (url: string) => {
  const roots = [channels.production, ...(__PRODUCTION__ ? [] : [channels.testing])]
  return URL.canParse(url) && roots.some((channel) => new URL(url).origin === channel.DYNAMIC_LINKS_ROOT_URL)
}
