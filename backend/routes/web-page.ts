/*
 * Serves the HTML pages that are opened outside the app: links from mails, the student portal,
 * partner pages and website texts. The mail routes look up a mail by the code in the address, and
 * the kind of mail decides what happens. Text from requests and mails goes through `escapeHtml`
 * before it is put into a paragraph or link.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify"

import { websitePages } from "../data/websitePages"
import { confirmAddress, mailByCode, setPassword } from "../identity/mails"
import { readCustomToken } from "../identity/tokens"
import { ApiError, notFound } from "../server/ApiError"
import { escapeHtml, htmlPage, isWebAddress } from "../server/html"
import { pathOf } from "../server/requestLog"

type Code = { Params: { code: string } }

/**
 * Gives an empty string when there is no usable address, so callers can append the result without
 * a check.
 */
const backToApp = (redirectUrl: string | null) =>
  isWebAddress(redirectUrl) ? `<p><a href="${escapeHtml(redirectUrl)}">Back to Kivo</a></p>` : ""

/**
 * The form has no `action`, so the browser posts it to the address of the page, which carries the
 * code. `minlength` helps in the browser; the server checks the length itself.
 */
const passwordForm = `<form method="post"><p><label>New password
<input name="password" type="password" minlength="8" autocomplete="new-password" required></label></p>
<button>Save</button></form>`

/** The web pages that the app and its mails lead to. */
export const webPageRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const mailOf = (code: string) => {
    const mail = mailByCode(state, code)
    if (!mail) throw notFound("Link")
    return mail
  }

  /** The insurance partner's ad server counts, and sends whoever presses on to the partner. */
  app.get("/ddm/trackimp/*", async () => "")
  app.get("/ddm/trackclk/*", async (_request, reply) => {
    reply.type("text/html; charset=utf-8")
    return htmlPage("Brovanta", "<p>Insurance for students</p>")
  })

  // One address serves three kinds of mail. Password and ticket mails return early, so what is
  // left is a mail whose address gets confirmed just by opening the link.
  app.get<Code>("/mail-link/:code", async ({ params }, reply) => {
    const mail = mailOf(params.code)
    reply.type("text/html; charset=utf-8")
    if (mail.kind === "reset-password") return htmlPage("Choose a new password", passwordForm)
    if (mail.ticketKey) {
      return htmlPage(mail.subject, `<p>Show this code at the door:</p><p>${escapeHtml(mail.ticketKey)}</p>`)
    }

    confirmAddress(state, mail)
    return htmlPage("Thank you", `<p>${escapeHtml(mail.to)} is confirmed.</p>${backToApp(mail.redirectUrl)}`)
  })

  app.post<Code & { Body: { password?: string } }>("/mail-link/:code", async ({ params, body }, reply) => {
    const mail = mailOf(params.code)
    // A post without a body or without the field counts as an empty password and is refused as too
    // short.
    const password = body?.password ?? ""
    if (mail.kind !== "reset-password") throw notFound("Link")
    if (password.length < 8) throw new ApiError(400, "The password must be at least 8 characters long")

    setPassword(state, mail.uid, password)
    // Dropping the mail from the state lets the link change the password just once. It comes after
    // `setPassword`, so if that throws, the link can still be used.
    state.mails.splice(state.mails.indexOf(mail), 1)
    reply.type("text/html; charset=utf-8")
    return htmlPage("Thank you", `<p>Your new password works now.</p>${backToApp(mail.redirectUrl)}`)
  })

  // The page opens without a valid token too and then says that nobody is signed in. The path
  // "/student-portal/courses" is shown as "/courses", and the bare portal as "/".
  const studentPortal = async (request: FastifyRequest, reply: FastifyReply) => {
    const { customToken } = request.query as { customToken?: string }
    const user = readCustomToken(state.identityUsers, customToken)
    reply.type("text/html; charset=utf-8")
    return htmlPage(
      "Student portal",
      `<p>${user ? `Signed in as ${escapeHtml(user.email)}` : "Not signed in"}</p>
      <p>Page: ${escapeHtml(pathOf(request).replace("/student-portal", "") || "/")}</p>`,
    )
  }
  // The wildcard route doesn't match the address without a trailing slash, so both are needed.
  app.get("/student-portal", studentPortal)
  app.get("/student-portal/*", studentPortal)

  /** Stands in for the affiliate entry of the partner shop. */
  app.get("/website/korvex/*", async (request, reply) => {
    // Takes the raw text after the marker, still percent-encoded: "?id=7&redirectUrl=shop%2Fa"
    // gives "shop%2Fa". The parameter has to follow another one, as the marker starts with "&".
    const redirectUrl = request.url.split("&redirectUrl=")[1] ?? ""
    reply.type("text/html; charset=utf-8")
    return htmlPage("Korvex for students", `<p>Goes on to ${escapeHtml(redirectUrl)}</p>`)
  })

  // Here "*" holds the rest of the path after "/website/", slashes included. The longer partner
  // shop path above wins over this route, whatever the order.
  app.get<{ Params: { "*": string } }>("/website/*", async ({ params }, reply) => {
    const page = websitePages.get(params["*"])
    if (!page) throw notFound("Page")
    reply.type("text/html; charset=utf-8")
    return htmlPage(page.title, page.paragraphs.map((text) => `<p>${escapeHtml(text)}</p>`).join(""))
  })

  app.get<{ Querystring: { continueTo?: string } }>("/redirect", async ({ query }, reply) => {
    if (!isWebAddress(query.continueTo)) throw new ApiError(400, "continueTo must be a web address")
    return reply.redirect(query.continueTo)
  })
}
