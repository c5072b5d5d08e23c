/*
 * Sends the app's requests over HTTP and returns what comes back in two forms. Requests through
 * Networking hear of their answer by events that bear the request's id, while those of
 * ExpoFetchModule find it in a NativeResponse. Both go through send, which reads the whole body
 * before it returns and counts the open requests, so that isBusy can tell whether one is still
 * under way.
 */
import type { PhoneParts } from "./startPhone"

type Body = { string?: string; base64?: string }
type IosRequest = {
  method: string
  url: string
  headers: Record<string, string>
  data: Body
  responseType: string
}

/** The app's builds know the backend by this address; where it really is differs from run to run. */
export const BACKEND_ADDRESS = "http://backend.test"

/** React Native's own requests, and those of Expo's `fetch`. */
export const createNetwork = ({ platform, backendUrl, emit }: PhoneParts) => {
  let open = 0
  const send = async (method: string, url: string, headers: HeadersInit, body?: BodyInit) => {
    open++
    try {
      // A URL without the backend's address is fetched as it is.
      const response = await fetch(url.replace(BACKEND_ADDRESS, backendUrl), { method, headers, body })
      return { response, body: Buffer.from(await response.arrayBuffer()) }
    } finally {
      // This has to happen after a failure too, or isBusy would stay true from then on.
      open--
    }
  }

  const answer = async (id: number, { method, url, headers, data, responseType }: IosRequest) => {
    // Text is sent as it is, and base64 is decoded to bytes first. With neither, the request has
    // no body.
    const sent = data.string ?? (data.base64 ? Buffer.from(data.base64, "base64") : undefined)
    try {
      const { response, body } = await send(method, url, headers, sent)
      // The order matters: status and headers, then the whole body at once, then the end, with
      // null for no error. When send fails, only the end is told, with the error as text.
      emit("didReceiveNetworkResponse", [id, response.status, Object.fromEntries(response.headers), url])
      emit("didReceiveNetworkData", [id, body.toString(responseType === "base64" ? "base64" : "utf8")])
      emit("didCompleteNetworkResponse", [id, null, false])
    } catch (error) {
      emit("didCompleteNetworkResponse", [id, String(error), false])
    }
  }
  let lastId = 0
  const sendFromIos = (request: IosRequest, setId: (id: number) => void) => {
    // The app gets the id before the request starts, so it knows the id by the time events bear
    // it.
    setId(++lastId)
    void answer(lastId, request)
  }
  // Here the app chooses the id itself and gives its headers as pairs. Of two pairs with the same
  // name, the last one counts.
  const sendFromAndroid = (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: Body,
    responseType: string,
  ) => void answer(id, { method, url, headers: Object.fromEntries(headers), data, responseType })

  class NativeResponse {
    answered?: Awaited<ReturnType<typeof send>>
    get status() {
      return this.answered?.response.status
    }
    get statusText() {
      return this.answered?.response.statusText
    }
    get url() {
      return this.answered?.response.url
    }
    get _rawHeaders() {
      return [...(this.answered?.response.headers ?? [])]
    }
    addListener() {
      return { remove: () => {} }
    }
    async text() {
      return this.answered?.body.toString()
    }
    async arrayBuffer() {
      return Uint8Array.from(this.answered?.body ?? []).buffer
    }
    /**
     * The body comes in one piece, since send has already read all of it.
     */
    async startStreaming() {
      return Uint8Array.from(this.answered?.body ?? [])
    }
  }
  class NativeRequest {
    constructor(private response: NativeResponse) {}
    async start(url: string, { method, headers }: RequestInit, body: BodyInit | null) {
      // This fills the very object that the constructor was given. Until then its getters for
      // status and URL give undefined, and its bytes are empty.
      this.response.answered = await send(method ?? "GET", url, headers ?? {}, body ?? undefined)
      return this.response
    }
    cancel() {}
  }

  return {
    isBusy: () => open > 0,
    Networking: { sendRequest: platform === "android" ? sendFromAndroid : sendFromIos },
    ExpoFetchModule: { NativeRequest, NativeResponse },
  }
}
