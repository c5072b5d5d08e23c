/**
 * Holds the Swedish texts for posts, their comments and the reactions list as a nested table that
 * translate walks one name at a time. A key is the names joined by dots, as in
 * post-detail-screen.header-text.event, so no name may itself contain a dot. Placeholders such as
 * %{eventName} must keep the spelling callers pass, since an unmatched one is replaced by nothing.
 * A group with an `other` member is read as a plural entry: under interactions, a count of 1 gives
 * "Visa kommentaren" and 3 gives "Visa 3 kommentarer".
 */
export const post = {
  posts: {
    placeholder: "Här kommer du att se inlägg",
    create: {
      "post-input-label": "Skriv ett inlägg",
      error: {
        "too-long": "Inlägget är för långt",
      },
    },
    edit: {
      "generic-error:toaster": "Det gick inte att redigera inlägget. Försök igen eller kontakta supporten.",
    },
    comments: {
      create: {
        "comment-input-label": "Kommentera inlägget",
        error: {
          "too-long": "Svaret är för långt",
        },
      },
      edit: {
        "generic-error:toaster": "Det gick inte att redigera svaret. Försök igen eller kontakta supporten.",
      },
    },
    "post-card": {
      action: {
        edit: "Redigera inlägget",
        report: "Anmäl innehållet",
      },
    },
  },
  "post-detail-screen": {
    "header-text": {
      event: "Inlägg i %{eventName}",
      company: "Företagsinlägg",
      department: "Föreningsinlägg",
    },
    action: {
      "subscribe-notifications": "Slå på notiser",
      "unsubscribe-notifications": "Stäng av notiser",
      "copy-to-clipboard": "Kopiera inlägget",
      "go-to-event": "Visa eventet",
    },
    comment: {
      action: {
        edit: "Redigera svaret",
        "copy-to-clipboard": "Kopiera svaret",
        report: "Anmäl innehållet",
      },
    },
    "reply-in-thread:button-text": "Svara",
  },
  "posts-section": {
    "latest-post-heading": "Senaste inlägget",
    "latest-post-date-time": "%{date} kl. %{time}",
    "view-all-posts:button-text": "Visa alla inlägg",
  },
  interactions: {
    "view-comments": {
      one: "Visa kommentaren",
      other: "Visa %{count} kommentarer",
    },
  },
  "reactions-list": {
    "all-selected": "Alla",
  },
}
