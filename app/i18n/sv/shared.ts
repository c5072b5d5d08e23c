/**
 * Holds the Swedish wording used across the app, from buttons and pickers to errors, permissions
 * and prices. Names and their order must follow the English table, because the table tests compare
 * both. Where a text has \n the line break is part of the wording, and error has
 * "generic:one-line" beside generic for use without one. Only EUR, GBP and USD have a
 * lowest-denomination form: an amount of 50 reads "50c" in EUR. "show-more" is a plain text, so
 * its count is inserted without choosing a form, whereas payment-timeout picks one by count and
 * shows no number.
 */
export const shared = {
  action: { "edit-profile": "Redigera profil" },
  button: {
    cancel: "Avbryt",
    "confirm-question": "Är du säker?",
    done: "Klar",
    finish: "Slutför",
    follow: "Följ",
    following: "Följer",
    connect: "Anslut",
    connected: "Ansluten",
    disconnect: "Koppla från",
    "got-it": "Jag fattar!",
    "lets-go": "Nu kör vi",
    next: "Nästa",
    nope: "Nej tack",
    "remind-me-later": "Påminn mig senare",
    retry: "Försök igen",
    save: "Spara",
    select: "Välj",
    "see-all": "Visa allt",
    "see-less": "Dölj",
    "see-more": "Visa mer",
    send: "Skicka",
    share: "Dela",
    "show-less": "Visa färre",
    "show-more": "Visa %{count} till",
    signin: "Logga in",
    signup: "Skapa konto",
    "terms-and-conditions": "Villkor",
    "yes-please": "Ja tack",
    "go-to-settings": "Till inställningar",
  },
  checkbox: { "select-all": "Välj alla" },
  "empty-state": {
    generic: "Här finns inget att visa just nu",
    "generic-error": "Det går inte att ladda sidan just nu",
  },
  error: {
    "apply-for-membership": {
      "other-period": "Du har redan ansökt om en annan period.\nDra tillbaka den ansökan först.",
    },
    authentication: {
      "cannot-handle-verification-email-request":
        "Du behöver vänta lite innan du kan få ett nytt verifieringsmejl. Försök igen om ett par minuter.",
      "email-already-in-use": "Det finns redan ett konto med den här mejladressen",
      "invalid-email": "Mejladressen är inte giltig",
      "invalid-user-role":
        "Du har loggat in med ett konto som skapats utanför Kivo-appen. Skapa ett nytt konto med en annan mejladress här nedanför för att använda appen.",
      "requires-recent-login": "Logga in för att slutföra",
      "too-many-requests": "För många försök. Försök igen senare.",
      "user-not-found": "Fel mejladress eller lösenord",
      "weak-password": "Lösenordet måste ha minst 8 tecken",
      "wrong-password": "Fel mejladress eller lösenord",
    },
    "career-filter": {
      "at-least-one-eduction": "Du måste ange minst en utbildning",
      "at-least-one-type-of-position": "Du måste ange minst en anställningsform",
    },
    connection: { generic: "Du verkar ha tappat internetanslutningen" },
    "kivo-systems": {
      "heavy-traffic":
        "Det är många som använder Kivo just nu.\nVi ber om ursäkt för eventuella problem detta kan orsaka.",
    },
    generic: "Något gick fel.\nFörsök igen!",
    "generic:one-line": "Något gick fel. Försök igen.",
    "generic-required-form-field": "Fältet måste fyllas i",
    "invalid-email": "Ogiltig mejladress",
    password: {
      "too-long": "Lösenordet är för långt",
      "too-short": "Lösenordet är för kort",
    },
    "purchase-ticket": {
      "ticket-type": {
        "not-enough-available-tickets":
          "Det finns inte tillräckligt många biljetter kvar av typen ”%{ticketTypeName}”",
        "sales-period-has-not-begun": "Biljetterna av typen ”%{ticketTypeName}” har inte släppts än",
        "sales-period-has-ended": "Biljetterna av typen ”%{ticketTypeName}” säljs inte längre",
        "user-ticket-count-exceeded": "Du kan inte köpa fler biljetter av typen ”%{ticketTypeName}”",
      },
      "missing-answer": "I förra steget saknas obligatoriska uppgifter för en eller flera biljetter",
      "unanswered-order":
        "Vi fick inget svar på din förra beställning, som kan hålla kvar dina biljetter.\nI så fall kan du beställa dem igen om en stund.",
      "payment-timeout": {
        one: "Tiden gick ut. Köpet genomfördes inte.\nFörsök reservera biljetten igen.",
        other: "Tiden gick ut. Köpet genomfördes inte.\nFörsök reservera biljetterna igen.",
      },
    },
    question: {
      empty: "Du kan inte skicka en tom fråga",
      "too-long": "Din fråga är för lång!",
    },
    support: {
      title: { "too-long": "Rubriken är för lång" },
      message: { "too-long": "Meddelandet är för långt" },
    },
    "value-is-required": "Obligatoriskt",
    "video-player": { generic: "Kan inte spela upp videon" },
  },
  "error-screen": {
    sorry: "Förlåt!",
    "friendly-error-message": "Vi har klantat oss",
    "reset-error:button-text": "Starta om appen",
  },
  "form:generic": {
    "optional-form-field-indicator": "Valfritt",
    "select-label": "Välj ett alternativ",
    "freetext-question": "Skriv ditt svar",
  },
  generic: {
    error: {
      min: "Minst en krävs",
      max: "Får inte vara fler än %{maxCount}",
    },
    "report-content-success:toaster": "Anmälan skickad",
    "content-edited:trailing-text": "Redigerat",
    "search-field-placeholder": "Sök...",
    "copied-to-share": "Kopierat. Klistra in där du vill dela det.",
  },
  "link-label": { "app-settings": "Till appens inställningar" },
  "list-module": {
    "filtered-jobs": { title: "Hitta ditt drömjobb" },
    "department-carousel": {
      title: "Utforska ditt campus",
      description: "Följ föreningarna du gillar och missa aldrig vad de hittar på.",
    },
  },
  "image-select": {
    "pick-from-library": "Välj från biblioteket",
    "take-picture": "Ta en ny bild",
    "remove-photo": "Ta bort profilbilden",
    error: {
      validation: {
        "file-size": "Bildfilen är för stor. Den får vara högst %{maxImageFileSize} MB.",
        "image-height": {
          min: "Bilden måste vara minst %{minImageSize} pixlar hög.",
          max: "Bilden är för stor. Den får vara högst %{maxImageSize} pixlar hög.",
        },
        "image-width": {
          min: "Bilden måste vara minst %{minImageSize} pixlar bred.",
          max: "Bilden är för stor. Den får vara högst %{maxImageSize} pixlar bred.",
        },
      },
      "camera-permission-dialog": {
        title: "Kivo behöver kameran",
        message: "Kivo behöver tillgång till din kamera innan du kan ta bilder.",
        "grant-permission:button-text": "Ge tillgång",
      },
      "camera-unavailable": "Kameran är inte tillgänglig. Kolla telefonens inställningar och försök igen.",
    },
  },
  "maintenance-screen": {
    hello: "Hallå där!",
    "friendly-message":
      "Vi håller på med ett planerat underhåll av Kivo och är snart tillbaka.\n\nFörlåt att du får vänta! Vi hoppas att du kommer att gilla det som väntar på andra sidan.",
  },
  "no-network-screen": {
    hello: "Hoppsan!",
    "friendly-message": "Det verkar vara något strul med din internetanslutning.",
    "go-on:button-text": "Fortsätt",
  },
  navigation: {
    "tab-bar-title": {
      events: "Event",
      memberships: "Medlemskap",
      career: "Karriär",
      explore: "Utforska",
      notifications: "Notiser",
      offers: "Erbjudanden",
    },
  },
  pager: { "complete:button-text": "Nu kör vi!" },
  permission: {
    "push-notifications": {
      title: "Slå på notiser",
      message: "För att Kivo ska kunna skicka notiser behöver du slå på dem i telefonens inställningar.",
    },
    camera: {
      title: "Ingen tillgång till kameran",
      message: "För att använda kameran i Kivo behöver du ge appen tillgång till den.",
      "button-text": "Fortsätt",
    },
    location: {
      title: "Ingen tillgång till din plats",
      message:
        "För att se vad som finns nära dig behöver du låta Kivo använda din plats i webbläsarens inställningar.",
    },
    "media-library": {
      title: "Ingen tillgång till bilderna",
      message: "För att använda dina bilder i Kivo behöver du ge appen tillgång till dem.",
      "button-text": "Fortsätt",
    },
  },
  "user-permission": {
    "screen-brightness": { instructions: "Låt Kivo justera skärmens ljusstyrka" },
  },
  "picker-header-text": {
    language: "Välj språk",
    country: "Välj land",
    school: "Välj lärosäte",
    union: "Välj studentkår",
    section: "Välj sektion",
    "study-year": "Årskurs",
    semester: "Termin",
  },
  "picker-label": {
    language: "Språk",
    country: "Välj land",
    school: "Välj lärosäte",
    union: "Välj studentkår",
    section: "Välj sektion",
    "study-level": "Utbildningsnivå",
    "study-year": "Årskurs",
    semester: "Termin",
  },
  "placeholder-fallback": "Här finns inget att visa",
  "price-label": {
    DKK: { "main-unit": "%{amount} kr" },
    EUR: { "main-unit": "€%{amount}", "lowest-denomination": "%{amount}c" },
    GBP: { "main-unit": "£%{amount}", "lowest-denomination": "%{amount}p" },
    NOK: { "main-unit": "%{amount} kr" },
    SEK: { "main-unit": "%{amount} kr" },
    USD: { "main-unit": "$%{amount}", "lowest-denomination": "%{amount}¢" },
  },
  "qr-scanner": {
    "header-text": {
      "start-scanning": "Börja skanna",
      loading: "Laddar...",
      "continue-scanning": "Fortsätt skanna",
    },
  },
  "late-code": {
    renewing: "Kivo har uppdaterats. Ett ögonblick…",
    outdated:
      "Kivo har uppdaterats och sidan behöver laddas om. Gör först klart det du håller på med, eller kopiera det du har skrivit.",
    missing: "Den här delen av Kivo går inte att ladda just nu. Försök igen om en stund.",
    "renew:button-text": "Ladda om",
  },
  "remote-update-dialog": {
    title: "Viktig uppdatering",
    message:
      "Ladda om appen för att installera. Du kan avbryta och fortsätta på egen risk. Då installeras uppdateringen nästa gång du öppnar appen.",
    cta: "Ladda om",
  },
  "section-title": {
    details: "Detaljer",
    description: "Beskrivning",
    "image-gallery": "Bildgalleri",
    "profile-about": "Om oss",
    "questions-and-answers": "Frågor och svar",
    "social-details": "Sociala medier",
    "upcoming-events": "Kommande event",
  },
  storybook: {
    placeholder: "Skriv något här",
    field: "Ett fält",
  },
  "textfield-label": {
    email: "Mejladress",
    "email-confirmation": "Bekräfta mejladressen",
    "student-email": "Studentmejladress",
    "first-name": "Förnamn",
    "food-preferences": "Matpreferenser",
    "last-name": "Efternamn",
    bio: "Om mig",
  },
  "textfield-placeholder": {
    email: "kim.lind@mail.example",
    "talmu-email": "exempel@student.talmu.example",
    "first-name": "Förnamn",
    "food-preferences": "T.ex. vegetariskt, inga nötter",
    "full-name": "För- och efternamn",
    "last-name": "Efternamn",
    password: "Lösenord",
  },
  tooltip: {
    "calendar-tab": "Vi har möblerat om lite. Här ser du alla dina kommande event.",
  },
  "update-screen": {
    sorry: "Hoppsan!",
    "friendly-message":
      "Den här versionen av appen stöds inte längre. Men ingen panik! Ännu mer Kivo väntar på andra sidan uppdateringen.",
    "update-app:button-text": "Uppdatera appen",
    "current-version": "Nuvarande version: %{appVersion}",
  },
  user: { deleted: { name: "Borttagen användare" } },
  "view-all-generic": "Se alla",
}
