/**
 * Contains the Swedish texts for browsing, filtering and redeeming offers. The ending-soon forms
 * suit a count of whole hours rounded down: 40 minutes must arrive as 0 to read \"Slutar om mindre
 * än 1 timme!\", 1 gives \"Slutar om 1 timme!\" and 5 gives \"Slutar om 5 timmar!\". The sort
 * options and the sorted-by summary share the same five keys, so a new sort order needs an entry
 * in both. The type summary covers local and online but has no entry for all. The 5 km in the
 * helper text is fixed wording and must agree with the radius the filter applies.
 */
export const offer = {
  offers: {
    "header-text": {
      locations: "Här gäller erbjudandet",
      "owner-offers": "Erbjudanden från %{ownerName}",
    },
    action: {
      save: "Spara erbjudandet",
      share: "Dela erbjudandet",
    },
    "section-title": {
      locations: "Platser",
      "more-offers-from-owner": "Fler erbjudanden från %{ownerName}",
    },
    "redeemable-at": "Kan lösas in igen %{date}",
    "redeemable-in": "Kan lösas in igen om %{timeRemaining}",
    "last-redeemed-at": "Löstes in senast %{date}",
    "end-date": "Gäller till %{endDate}",
    expired: "Har gått ut",
    "ending-soon": {
      zero: "Slutar om mindre än 1 timme!",
      one: "Slutar om 1 timme!",
      other: "Slutar om %{count} timmar!",
    },
    "empty-state": {
      detail: {
        "header-text": "Tillbaka till erbjudandena",
        expired: "Erbjudandet finns inte längre",
      },
      feed: "Inga erbjudanden hittades\nProva att ändra ditt filter",
    },
    "missing-required-membership-dialog": {
      title: "Saknar medlemskap",
      message: {
        "membership-required": "Du behöver skaffa medlemskapet som krävs innan du kan använda erbjudandet.",
        "any-of-multiple-memberships-required":
          "Du behöver skaffa minst ett av medlemskapen som krävs innan du kan använda erbjudandet.",
        "all-of-multiple-memberships-required":
          "Du behöver skaffa alla medlemskap som krävs innan du kan använda erbjudandet.",
      },
    },
    filter: {
      "header-text": "Filtrera erbjudanden",
      "reset:button-text": "Återställ filtret",
      "location-type": {
        "section-title": "Typ av erbjudande",
        option: {
          all: "Visa alla",
          online: "Bara onlineerbjudanden",
          local: "Bara lokala erbjudanden",
          "local:helper-text": "Allt inom 5 km",
        },
        "location-permission-dialog": {
          title: "Vi behöver veta var du är",
          message:
            "Kivo behöver tillgång till enhetens plats för att kunna visa erbjudanden i närheten av dig",
        },
      },
      "category-select": {
        "header-text": "Kategorier",
        "all-selected": "Alla kategorier",
        "empty-state": "Inga kategorier valda",
      },
      "sort-type": {
        "section-title": "Sortera",
        option: {
          "company-name-asc": "Företagsnamn: A till Ö",
          "company-name-desc": "Företagsnamn: Ö till A",
          "time-ending-soon": "Tid: Slutar snart",
          "time-new": "Tid: Nyast",
          proximity: "Avstånd: Närmast",
        },
        "location-permission-dialog": {
          title: "Vi behöver veta var du är",
          message:
            "Kivo behöver tillgång till enhetens plats för att kunna sortera erbjudanden efter avstånd",
        },
      },
      summary: {
        "selected-type:label": {
          local: "Typ: Lokala",
          online: "Typ: Online",
        },
        "category-count:label": "Kategorier: %{count}",
        "sorted-by:label": {
          "company-name-asc": "Sorterat på företag: A till Ö",
          "company-name-desc": "Sorterat på företag: Ö till A",
          "time-ending-soon": "Sorterat på: Slutar snart",
          "time-new": "Sorterat på: Nyast",
          proximity: "Sorterat på: Närmast",
        },
      },
    },
    "select-screen": {
      "header-text": "Välj erbjudande",
      "cta-question": "Vilket erbjudande vill du lösa in?",
    },
    "code-screen": {
      "header-text": "Rabattkod",
      "here-is-your-code:info-text": "Här är din rabattkod",
      "copy-code-and-go-to-website:button-text": "Kopiera & fortsätt",
      error: {
        "merchant-discount-codes-depleted": "Rabattkoderna i den här kampanjen är slut",
        fallback: "Något gick fel när rabattkoden skulle hämtas",
      },
    },
    "consume-feedback-screen": {
      success: {
        title: "Erbjudandet är inlöst",
        message: "Visa det här i kassan",
      },
      failure: {
        "offer-is-inactive": "Erbjudandet gäller inte längre",
        "unable-to-redeem-offer": {
          "redeemable-at": "Du kan lösa in erbjudandet igen %{date}",
          "redeemable-in": "Du kan lösa in erbjudandet igen om %{timeRemaining}",
        },
      },
      error: {
        title: "Något gick fel när erbjudandet skulle lösas in",
        message: "Försök lösa in erbjudandet igen eller kontakta supporten",
      },
    },
    "main-cta": {
      "redeem-in-store": "Lös in",
      "get-discount-code": "Hämta rabattkod",
      "go-to-website": "Visa erbjudandet",
    },
    "feed-carousel": {
      title: "Kolla in de här erbjudandena!",
    },
  },
}
