/*
 * Runs `maskLink` over a table of links and compares the whole result, so a row fails when a
 * secret stays and also when anything else in the link changes.
 */
import { maskLink } from "./secrets"

const nested = (link: string) => `https://kivo.example/r?to=${encodeURIComponent(link)}&a=1`
/**
 * Encoded twice, "=" becomes "%253D", so the first decoding still shows no parameter and the
 * masking has to decode again.
 */
const twice = (link: string) => encodeURIComponent(encodeURIComponent(link))

// In the last row "100%" can't be decoded and "50%25" hides no secret, so both must come back
// exactly as they were written.
test.each([
  ["kivo://signIn?customToken=s3cret&tab=home", "kivo://signIn?customToken=***&tab=home"],
  ["kivo://signIn?custom%54oken=s3cret&tab=home", "kivo://signIn?custom%54oken=***&tab=home"],
  [nested("kivo://signIn?tab=å&customToken=s3cret"), nested("kivo://signIn?tab=å&customToken=***")],
  [nested("kivo://ticketScanner/party/s3cret"), nested("kivo://ticketScanner/party/***")],
  [nested(nested("kivo://signIn?idToken=s3cret")), nested(nested("kivo://signIn?idToken=***"))],
  ["kivo://signIn#idToken=s3cret&tab=home", "kivo://signIn#idToken=***&tab=home"],
  ["kivo://start#/signIn?idToken=s3cret", "kivo://start#/signIn?idToken=***"],
  ["kivo://signIn?custom%2554oken=s3cret", "kivo://signIn?custom%2554oken=***"],
  [
    `kivo://r?to=${twice("kivo://signIn?idToken=s3cret")}`,
    `kivo://r?to=${twice("kivo://signIn?idToken=***")}`,
  ],
  ["/v3/tickets/ticket/s3cret/email-transfer", "/v3/tickets/ticket/***/email-transfer"],
  ["/v3/tickets/s3cret/transfer", "/v3/tickets/***/transfer"],
  ["kivo://search?text=100%&next=50%25", "kivo://search?text=100%&next=50%25"],
])("%s is logged without its secrets, and else as it is", (link, masked) => {
  expect(maskLink(link)).toBe(masked)
})
