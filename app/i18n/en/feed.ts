/**
 * Supplies English text for the home feed, its tabs, app search and the user survey, as a nested
 * object with no logic. A lookup walks the keys down to a string, and names inside %{} are filled
 * in by the caller, so renaming one must be matched wherever it is passed. In the search result
 * count, zero and one have their number written out while other inserts it: a count of 5 gives "5
 * results found". The f tags in the tab tooltips mark a part of the sentence for the renderer and
 * must stay paired. Without "as const" the values are typed as plain string, so the type fixes the
 * keys but not the wording.
 */
export const feed = {
  "home-feed-screen": {
    "feed-is-outdated": {
      title: "You’re missing out!",
      description: "Refresh your feed and load in new content...",
    },
    "more-content-cta": {
      title: "You're all caught up!",
      description: "Explore the app and tailor your feed",
      "explore-your-campus": "Explore your campus",
      "explore-kivo-career": "Explore Kivo Career",
    },
    announcement: "Welcome to your new home",
    "card-title": {
      "event-post": {
        published: "%{mockAuthorName}posted in%{mockEventName}",
      },
      post: {
        published: "%{mockAuthorName}published a post",
      },
      offer: {
        released: "%{mockCompanyName}release an offer",
      },
      job: {
        published: "%{mockCompanyName}published a job",
      },
      event: {
        published: "%{mockHostName}published an event",
      },
    },
  },
  "home-screen": {
    "feed-tab": {
      title: "Feed",
      placeholder: "Nothing to show right now",
      tooltip: "See recently published events, jobs and more from everyone you <f>follow</f>",
    },
    "calendar-tab": {
      title: "Calendar",
      placeholder: "Nothing to show right now",
      tooltip: "See all <f>upcoming</f> events",
    },
  },
  "app-search": {
    "input-placeholder": "Search Kivo",
    "section-heading": {
      event: "Events",
      company: "Companies",
      department: "Departments",
      membership: "Memberships",
      offer: "Offers",
    },
    "result-count": {
      zero: "0 results found",
      one: "1 result found",
      other: "%{count} results found",
    },
  },
  "user-survey": {
    "rate-app": {
      question: "How do you like Kivo?",
      "add-comment-cta": {
        title: "Sorry to hear that...",
        "go-to-comment-form:button-text": "Tell us more",
      },
      "leave-review-cta": {
        title: "Do you want to leave a review?",
        "go-to-store:button-text": "Leave review",
      },
    },
    "comment-screen": {
      "info-text": "Thank you for your feedback. Would you like to tell us more about your experience?",
      "comment-input-label": "How can we improve?",
    },
    binary: {
      "default-option": {
        yes: "Yes",
        no: "Nope",
      },
    },
    "thank-you:generic": "Thank you 🙏",
  },
}
