/**
 * Gives the Swedish wording for exploring, following and reading about student organisations. The
 * count texts write out the cases that need their own grammar: 0 gives \"Inga kårer\", 1 gives \"1
 * kår\" and 4 gives \"4 kårer\", with only the last reading the count slot. These three count
 * entries appear in both campus-explorer and department-explorer, so a wording change has to be
 * made twice to keep the screens alike. In department-explorer, show-all and show-less use the
 * same union, section and department keys, which lets one level name pick either label. The long
 * info text needs dashboardAddress and supportAddress, and its double line breaks separate the
 * paragraphs.
 */
export const organisation = {
  "campus-explorer": {
    "for-you-tab": {
      title: "För dig",
      placeholder: "Här finns inget att visa just nu.\nKolla in fliken Utforska ☝",
    },
    "explor-tab": { title: "Utforska" },
    search: {
      "field-placeholder": "Sök på ditt campus",
      "empty-state": "Inga träffar. Prova en annan sökning!",
    },
    "union-count": { one: "1 kår", other: "%{count} kårer", zero: "Inga kårer" },
    "section-count": { one: "1 sektion", other: "%{count} sektioner", zero: "Inga sektioner" },
    "department-count": { one: "1 förening", other: "%{count} föreningar", zero: "Inga föreningar" },
  },
  department: { placeholder: "Vi hittade inte den här föreningen" },
  "department-detail": {
    action: {
      "edit-profile": "Redigera profil",
      follow: "Följ",
      unfollow: "Sluta följa",
      share: "Dela",
      "visit-website": "Besök webbplatsen",
      "send-email": "Skicka mejl",
    },
    "section-title": { activities: "Event" },
    "memberships-section": {
      title: "Medlemskap",
      "view-all-memberships:button-text": "Se alla medlemskap",
    },
    "description-placeholder": "%{departmentName} har inte skrivit någon beskrivning",
  },
  "department-explorer": {
    "header-text": "Utforska föreningar",
    search: {
      "field-placeholder": "Sök föreningar",
      "empty-state": "Inga träffar. Prova en annan sökning!",
    },
    instructions: "Följ en förening för att se dess event och inlägg i ditt flöde.",
    "union-count": { one: "1 kår", other: "%{count} kårer", zero: "Inga kårer" },
    "section-count": { one: "1 sektion", other: "%{count} sektioner", zero: "Inga sektioner" },
    "department-count": { one: "1 förening", other: "%{count} föreningar", zero: "Inga föreningar" },
    "org-node-department-section-title": "Föreningar",
    "show-all": {
      union: "Visa alla kårer",
      section: "Visa alla sektioner",
      department: "Visa alla föreningar",
    },
    "show-less": {
      union: "Visa färre kårer",
      section: "Visa färre sektioner",
      department: "Visa färre föreningar",
    },
    "department-list": {
      "following-count": "Följer (%{itemCount})",
      "suggested-count": "Förslag (%{itemCount})",
      "follow-all:button-text": "Följ alla",
      "unfollow-all:button-text": "Sluta följa alla",
    },
  },
  "department-posts-screen": {
    "header-text": "Föreningens inlägg",
    "author-wrote-a-post": "<f>%{author}</f> skrev ett inlägg",
  },
  "department-user-info": {
    "is-user-department-administrator:question-before-cta": "Är du administratör för en förening?",
    "go-to:button-text": "Läs mer",
    "header-text": "Info till föreningsadmins",
    "info-text-heading": "Bra att veta innan du går vidare",
    "info-text-body":
      "I Kivo-appen hittar studenter event och köper biljetter.\n\nDina event skapar och hanterar du i studentportalen, %{dashboardAddress}. För att komma in behöver du en inbjudan från någon som redan är administratör för föreningen. Portalen fungerar bara i webbläsare på dator.\n\nFinns din förening inte på Kivo än? Skriv till %{supportAddress} så hjälper vi er att komma igång.",
  },
  "departments-screen": {
    "header-text": "Föreningar",
    placeholder: "Inga föreningar hittades",
  },
  "department-followers-screen": { "header-text": "Följer %{departmentName}" },
  "following-departments-screen": {
    "header-text": "Föreningar du följer",
    placeholder: "Du följer inga föreningar",
  },
  "zyr-node": {
    root: "Alla länder",
    country: "Land",
    school: "Lärosäte",
    union: "Studentkår",
    section: "Sektion",
  },
  "zyr-node-detail": {
    "view-all": "Se alla (%{restCount})",
    "parent-node-name:link-text": "Tillhör %{zyrNodeName}",
  },
}
