/*
 * Stands in for the services that stores reach through their environment, without a network. A
 * request function passed to `api.call` gets a fake client, whose methods note the key, look up a
 * responder and wrap its reply in the shape of an apisauce response. `heldReply` makes a responder
 * whose answer waits, for tests in which the order of events matters.
 */
import type { ApiResponse } from "apisauce"

import type { HttpClient, RequestFunction } from "@/services/api/ApiIndex"

import type { Environment } from "./Environment"

type Reply = { status?: number; data?: unknown }
type Responder = (body: unknown) => Reply | Promise<Reply>

/**
 * A reply without a status counts as 200; 404 gives "CLIENT_ERROR" and 503 gives "SERVER_ERROR".
 */
const response = ({ status = 200, data }: Reply) =>
  ({
    ok: status < 300,
    status,
    data,
    problem: status < 300 ? null : status < 500 ? "CLIENT_ERROR" : "SERVER_ERROR",
  }) as ApiResponse<unknown>

/**
 * For tests: an environment whose server answers by request key ("get /v4/account"), and is out of reach for
 * all others. `requests` lists the keys that came in.
 */
export const fakeEnvironment = (responders: Record<string, Responder | undefined> = {}) => {
  const requests: string[] = []
  const method = (name: string) => async (url: string, body?: unknown) => {
    const key = `${name} ${url}`
    requests.push(key)
    // Looked up at each request, so a test can add or replace an entry of the returned
    // `responders` later on.
    const respond = responders[key]
    return respond ? response(await respond(body)) : { ok: false, problem: "CONNECTION_ERROR" }
  }
  const client = {
    ...Object.fromEntries(["get", "post", "put", "patch", "delete"].map((name) => [name, method(name)])),
    addRequestTransform() {},
  } as unknown as HttpClient

  const environment = {
    api: {
      circuitBreakerActive: false,
      call: <Result>(request: RequestFunction<Result>) => request(client),
    },
    authSvc: {
      signIn: jest.fn().mockResolvedValue({ uid: "ada", email: "ada@kivo.test", emailVerified: true }),
      signOut: jest.fn().mockResolvedValue(undefined),
      getEmail: jest.fn().mockResolvedValue("ada@kivo.test"),
      checkVerification: jest.fn().mockResolvedValue(false),
    },
  }
  return { environment: environment as unknown as Environment, requests, responders }
}

/** A reply that comes when the test says so. */
export const heldReply = () => {
  let send = (_reply: Reply) => {}
  const reply = new Promise<Reply>((resolve) => {
    // The executor runs at once, so `send` is already the real resolver when it is returned. All
    // requests to this responder share one promise: the first `send` answers them all, and later
    // ones change nothing.
    send = resolve
  })
  return { responder: () => reply, send }
}
