/**
 * Supplies Swedish text for the feed, the home tabs, search and the user survey, as plain nested
 * data without logic. In the card titles the slots touch the neighbouring words, so any gap has to
 * come with the value: \"Anna \" gives \"Anna har publicerat ett inlägg\", while \"Anna\" gives
 * \"Annahar publicerat ett inlägg\". The <f> pairs in the tab tooltips mark the part to be styled
 * and must stay balanced around the right word when a sentence is reworded. The result count has a
 * single form, since \"1 resultat\" and \"5 resultat\" are both correct Swedish.
 */
export const feed = {
  "home-feed-screen": {
    "feed-is-outdated": {
      title: "Du missar något!",
      description: "Uppdatera flödet och ladda in nytt innehåll...",
    },
    "more-content-cta": {
      title: "Nu har du sett allt!",
      description: "Utforska appen och gör flödet till ditt",
      "explore-your-campus": "Utforska ditt campus",
      "explore-kivo-career": "Utforska Kivo Karriär",
    },
    announcement: "Välkommen till ditt nya hem",
    "card-title": {
      "event-post": {
        published: "%{mockAuthorName}har skrivit i%{mockEventName}",
      },
      post: {
        published: "%{mockAuthorName}har publicerat ett inlägg",
      },
      offer: {
        released: "%{mockCompanyName}har släppt ett erbjudande",
      },
      job: {
        published: "%{mockCompanyName}har publicerat ett jobb",
      },
      event: {
        published: "%{mockHostName}har publicerat ett event",
      },
    },
  },
  "home-screen": {
    "feed-tab": {
      title: "Flöde",
      placeholder: "Här är det tomt just nu",
      tooltip: "Se nya event, jobb och mycket mer från alla som du <f>följer</f>",
    },
    "calendar-tab": {
      title: "Kalender",
      placeholder: "Här är det tomt just nu",
      tooltip: "Se alla <f>kommande</f> event",
    },
  },
  "app-search": {
    "input-placeholder": "Sök i Kivo",
    "section-heading": {
      event: "Event",
      company: "Företag",
      department: "Föreningar",
      membership: "Medlemskap",
      offer: "Erbjudanden",
    },
    "result-count": "%{count} resultat",
  },
  "user-survey": {
    "rate-app": {
      question: "Vad tycker du om Kivo?",
      "add-comment-cta": {
        title: "Tråkigt att höra...",
        "go-to-comment-form:button-text": "Berätta mer",
      },
      "leave-review-cta": {
        title: "Vill du lämna ett omdöme?",
        "go-to-store:button-text": "Lämna omdöme",
      },
    },
    "comment-screen": {
      "info-text": "Tack för din feedback. Vill du berätta mer om din upplevelse?",
      "comment-input-label": "Vad kan vi göra bättre?",
    },
    binary: {
      "default-option": {
        yes: "Ja",
        no: "Nej",
      },
    },
    "thank-you:generic": "Tack 🙏",
  },
}
