/**
 * Supplies the English wording for events: the event page, its posts, the search and the questions
 * to the organizer. It is constant data, read by path, with the count or the values to insert
 * coming from the caller. The groups follow the parts of the screens, so the same wording can
 * stand under several paths. "Create event post", for instance, is found three times, and a change
 * of wording has to be made in each place to stay consistent.
 */
export const activity = {
  activity: {
    attendance: {
      one: "One person is attending this event",
      other: "%{count} are attending this event",
      zero: "No tickets sold yet",
    },
    "more-hosts-hint": "+%{hostCount} more",
    "cohosted-with-label": "Co-hosted with %{hostName}",
    placeholder: "Could not load the event",
    "add-to-calendar": {
      "button-text": "Add to calendar",
      "grant-calendar-permission-instructions":
        "You have to grant Kivo permission to add events to your calendars.",
      "choose-calendar:button-text": "Choose calendar",
      success: "The event was successfully added to your calendar!",
      failure: "The event could not be added to your calendar!",
      file: "Download as a calendar file",
      "file-saved": "Your calendar file has been downloaded. Open it to add the event to your calendar.",
    },
    "open-location-in-map:button-text": "Open in maps",
    "organizer:section-title": "Organizer",
    "cohosts:section-title": {
      one: "Co-host",
      other: "Co-hosts",
    },
    "other-activities-by-organizer:section-title": "More from this organizer",
    "activities-by-department:header-text": "Events by %{departmentName}",
    "tickets-link-tooltip": "View your tickets here",
    "faq-screen-title": "Questions",
    "expired:status-label": "Event has expired",
    "all-day-event:label-text": "All day event",
    "event-has-tickets:label": "Has tickets",
    address: "Address",
  },
  "activity-detail": {
    action: {
      "edit-event": "Edit event",
      "go-to-ticket-scanner": "Go to ticket scanner",
      "go-to-tickets": "View your tickets",
      save: "Save event",
      share: "Share event",
      "create-post": "Create event post",
      "see-posts": "See event posts",
    },
    "about-section": {
      title: "About",
    },
    "location-section": {
      title: {
        "physical-location": "Location",
        "online-location": "Online event",
      },
      "map-detail-header-text": "Event location",
    },
    "links-section": {
      title: {
        one: "Link",
        other: "Links",
      },
    },
    "organizers-section": {
      title: {
        one: "Organizer",
        other: "Organizers",
      },
      "host-badge-label": {
        "main-host": "Main host",
        cohost: "Co-host",
      },
    },
    "related-events-section": {
      title: "Related events",
    },
    "go-to-checkout:button-text": "Tickets",
    "posts-section": {
      title: "Posts",
      "view-posts:link-text": "View posts",
      placeholder: "No posts yet. Why not write the first one?",
      "create-post": "Create event post",
    },
  },
  "activity-posts-screen": {
    "header-text": "Event posts",
    "author-wrote-a-post": "<f>%{author}</f> created a post",
    "post-thread:button-text": "Create event post",
  },
  "activity-search": {
    "field-placeholder": "Search events",
    "empty-state": "No events found",
  },
  questions: {
    "section-title": "Questions",
    "show-question-form:button-text": "Ask a question",
    "textfield-placeholder": "Type your question here...",
    "pending-answer-label": "Answer pending...",
    "post-question": {
      dialog: {
        title: "Ask a question",
        information: "All questions will be answered by the event administrator.",
      },
      "success-message": "Your question has been sent",
    },
  },
}
