import type { Unsubscribe } from "../Unsubscribe"

/** What messengers show of a link. */
export type LinkPreview = { title?: string; descriptionText?: string; imageUrl?: string }

/** Short addresses that stand for long ones under the app's own link root. */
export type ShortLinks = {
  create(longLink: string, preview?: LinkPreview): Promise<string>
  /** The long address of the link that launched the app. */
  launchLink(): Promise<string | null>
  resolve(url: string): Promise<string>
}

export type PushMessage = { data?: unknown; messageId?: string }

/** Push messages that were tapped. */
export type PushTaps = {
  /** The message whose tap launched the app. */
  launchMessage(): Promise<PushMessage | null>
  onTapped(listener: (message: PushMessage) => void): Unsubscribe
}

/** What the attribution service knows of the link that brought the user here. */
export type ReferringParams = {
  /** One of the service's own links was clicked. */
  isServiceLink: boolean
  canonicalUrl?: string
  /** The address of a link that isn't the service's own. */
  otherUrl?: string
}

type OpenListeners = {
  onStart(event: { url: string; isCached: boolean }): void
  onComplete(event: { url: string; params: ReferringParams }): void
  onError(event: { url: string; error: unknown }): void
}

/** What the attribution service knows of an object that can be shared. */
type ContentObject = {
  identifier: string
  title?: string
  contentDescription?: string
  contentImageUrl?: string
  canonicalUrl: string
}

export type AttributionLinks = {
  /** Gives a short address of an object. */
  create(object: ContentObject): Promise<string>
  latestReferringParams(): Promise<ReferringParams>
  /** Those of the visit to the store that led to the install. Only iOS tells them apart. */
  firstReferringParams?(): Promise<ReferringParams>
  /** Keeps the event of the launch from coming once more to those who listen from now on. */
  skipCachedEvents(): void
  onOpened(listeners: OpenListeners): Unsubscribe
}

/** Brings links to a navigation container that doesn't read them itself. True once the container may mount. */
export type ContainerLinks = (
  linking: {
    getInitialURL(): Promise<string | undefined>
    subscribe(listener: (url: string) => void): Unsubscribe
  },
  open: (url: string) => void,
  /** Whether a path stands for a page. */
  canOpen: (path: string) => boolean,
) => boolean
