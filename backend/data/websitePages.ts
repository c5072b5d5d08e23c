/** Pages of the public website that the app shows, by path. */
export const websitePages = new Map([
  [
    "toc",
    {
      title: "Terms & Conditions",
      paragraphs: [
        "These sample terms apply to the Kivo app. By signing up you agree to them.",
        "Your account is yours alone. Keep your password to yourself, and tell us if someone else has used it.",
        "Tickets and memberships are sold by the student organisation that is named on them. Its own rules for refunds apply.",
        "Be kind in posts and comments. We remove what hurts others, and may close the account behind it.",
        "You can delete your account at any time under Settings. What the law asks us to keep, such as receipts, is kept for as long as it says.",
      ],
    },
  ],
  [
    "privacy-policy",
    {
      title: "Privacy policy",
      paragraphs: [
        "This sample policy tells what Kivo knows about you, and why.",
        "We keep your name, your e-mail address and your place of study, so that your student organisations can recognise you at the door.",
        "Your food preferences are shown only to organisers of events that you have a ticket for.",
        "A company sees your details only if you connect with it.",
        "Write to us from the app's settings to see or correct what we have stored. Deleting your account removes it.",
      ],
    },
  ],
  [
    "knowledge/connect-data",
    {
      title: "What you share when you connect",
      paragraphs: [
        "When you connect with a company, it gets your name, your e-mail address, your studies and your profile picture.",
        "You can end a connection at any time. The company then has to delete your details.",
      ],
    },
  ],
  [
    "ticket-scanner-faq",
    {
      title: "Scanning tickets",
      paragraphs: [
        "Hold the QR code of the ticket within the frame. Green lets the guest in, red means that the ticket was used, refunded or passed on.",
        "Scanned the wrong ticket? Choose “Undo consume ticket” below the result, and it can be used again.",
        "A ticket that was sent by e-mail names the memberships that it requires. Ask its holder to show them.",
        "To let somebody without an account scan, send them the event's scanner link. Whoever has the link can scan, so share it with the door staff alone.",
      ],
    },
  ],
])
