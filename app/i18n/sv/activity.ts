/**
 * Holds the Swedish text for events: their details, hosts, posts, search and questions, looked up
 * by nested key. Attendance changes its whole sentence with the count, not just the number: 0
 * gives "Inga biljetter sålda än", 1 gives "En person kommer på eventet" and 5 gives "5 personer
 * kommer på eventet". Headings with only one and other choose between singular and plural without
 * showing the number. The extra-hosts hint prints the number it is given, so a hostCount of 2
 * reads "+2 till", and the caller must already have left out the hosts it shows. Keep the <f> pair
 * around %{author} when rewording.
 */
export const activity = {
  activity: {
    attendance: {
      one: "En person kommer på eventet",
      other: "%{count} personer kommer på eventet",
      zero: "Inga biljetter sålda än",
    },
    "more-hosts-hint": "+%{hostCount} till",
    "cohosted-with-label": "Tillsammans med %{hostName}",
    placeholder: "Det gick inte att ladda eventet",
    "add-to-calendar": {
      "button-text": "Lägg till i kalendern",
      "grant-calendar-permission-instructions":
        "Kivo behöver tillgång till dina kalendrar för att kunna lägga till event.",
      "choose-calendar:button-text": "Välj kalender",
      success: "Eventet ligger nu i din kalender!",
      failure: "Det gick inte att lägga till eventet i din kalender!",
      file: "Ladda ner som kalenderfil",
      "file-saved": "Din kalenderfil är nedladdad. Öppna den för att lägga till eventet i din kalender.",
    },
    "open-location-in-map:button-text": "Öppna i kartor",
    "organizer:section-title": "Arrangör",
    "cohosts:section-title": {
      one: "Medarrangör",
      other: "Medarrangörer",
    },
    "other-activities-by-organizer:section-title": "Mer från arrangören",
    "activities-by-department:header-text": "Event från %{departmentName}",
    "tickets-link-tooltip": "Här hittar du dina biljetter",
    "faq-screen-title": "Frågor",
    "expired:status-label": "Eventet är slut",
    "all-day-event:label-text": "Hela dagen",
    "event-has-tickets:label": "Har biljetter",
    address: "Adress",
  },
  "activity-detail": {
    action: {
      "edit-event": "Redigera eventet",
      "go-to-ticket-scanner": "Öppna biljettskannern",
      "go-to-tickets": "Visa dina biljetter",
      save: "Spara eventet",
      share: "Dela eventet",
      "create-post": "Skriv ett inlägg",
      "see-posts": "Visa inläggen",
    },
    "about-section": {
      title: "Om eventet",
    },
    "location-section": {
      title: {
        "physical-location": "Plats",
        "online-location": "Onlineevent",
      },
      "map-detail-header-text": "Här är eventet",
    },
    "links-section": {
      title: {
        one: "Länk",
        other: "Länkar",
      },
    },
    "organizers-section": {
      title: {
        one: "Arrangör",
        other: "Arrangörer",
      },
      "host-badge-label": {
        "main-host": "Huvudarrangör",
        cohost: "Medarrangör",
      },
    },
    "related-events-section": {
      title: "Liknande event",
    },
    "go-to-checkout:button-text": "Biljetter",
    "posts-section": {
      title: "Inlägg",
      "view-posts:link-text": "Visa inlägg",
      placeholder: "Inga inlägg än. Vill du skriva det första?",
      "create-post": "Skriv ett inlägg",
    },
  },
  "activity-posts-screen": {
    "header-text": "Inlägg om eventet",
    "author-wrote-a-post": "<f>%{author}</f> skrev ett inlägg",
    "post-thread:button-text": "Skriv ett inlägg",
  },
  "activity-search": {
    "field-placeholder": "Sök event",
    "empty-state": "Inga event hittades",
  },
  questions: {
    "section-title": "Frågor",
    "show-question-form:button-text": "Ställ en fråga",
    "textfield-placeholder": "Skriv din fråga här...",
    "pending-answer-label": "Väntar på svar...",
    "post-question": {
      dialog: {
        title: "Ställ en fråga",
        information: "Det är eventets administratör som svarar på alla frågor.",
      },
      "success-message": "Din fråga är skickad",
    },
  },
}
