/*
 * Sends contact records through the mapper into the model and checks links, ids and order. The
 * model accepts only ids from its enumeration, so a mapper that built any other id would fail here
 * too.
 */
import { type ContactDetailsDto, contactDetailsMapper } from "@/services/api/value/contactDetailsMapper"

import { ContactDetailsModel } from "./ContactDetailsModel"

const flags = globalThis.__FLAGS__
// The flags are global, so they are put back after each test and don't leak into the next.
afterEach(() => {
  globalThis.__FLAGS__ = flags
})

const map = (contact: ContactDetailsDto) => ContactDetailsModel.create(contactDetailsMapper(contact, "comp"))

const everyLink = {
  email: "hej@studs.se",
  phone: "+46 8 123 45",
  websiteUrl: "studs.se",
  youtubeUrl: "y",
  twitterUrl: "x",
  tiktokUrl: "t",
  linkedinUrl: "l",
  instagramUrl: "i",
  easterUrl: "e",
  facebookUrl: "f",
}

// The easter link comes right after Facebook and shares the id `comp_igm` with Instagram. With the
// flag off it is left out, although the record has it.
test.each([
  [true, ["facebook comp_fb f", "easter comp_igm e"]],
  [false, ["facebook comp_fb f"]],
])("every contact link has its place and its name in event records (egg hunt: %s)", (isOn, first) => {
  globalThis.__FLAGS__ = { ...flags, EASTER_EGGS_24: isOn }
  const { email, phone, website, socials } = map(everyLink)

  expect([email, phone, website]).toEqual([
    { address: "hej@studs.se", recordTargetId: "comp_eml" },
    { number: "+46 8 123 45", recordTargetId: "comp_phn" },
    { url: "studs.se", recordTargetId: "comp_web" },
  ])
  expect(socials.map(({ type, recordTargetId, url }) => [type, recordTargetId, url].join(" "))).toEqual([
    ...first,
    "instagram comp_igm i",
    "linkedIn comp_lin l",
    "tiktok comp_ttk t",
    "twitter comp_twr x",
    "youTube comp_ytb y",
  ])
})

// An empty string and null both count as no link. One social link or a phone number is enough.
test.each<[ContactDetailsDto, boolean]>([
  [{}, false],
  [{ email: "", instagramUrl: null }, false],
  [{ instagramUrl: "i" }, true],
  [{ phone: "112" }, true],
])("%j has contact details: %s", (contact, expected) => expect(map(contact).hasContactDetails).toBe(expected))
