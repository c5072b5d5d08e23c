/**
 * Provides English text for the notification list, the detail header and the push onboarding step.
 * Under type, each key is one kind of notification, and the sentence expects exactly the values
 * named in its %{} slots. Single and grouped events have separate keys instead of one and other
 * forms: activity-created names a title, while activities-created with an activityCount of 3 reads
 * "3 new events have been created." The grouped sentences are fixed in the plural, so a count of 1
 * belongs to the singular key. Texts ending in a colon, such as a reply or a rejection with a
 * reason, lead into content shown after them. Keep the f tags paired, since they mark the part to
 * be styled.
 */
export const notification = {
  notifications: {
    "header-text": "Notifications",
    placeholder: "Your notifications will appear here",
    "mark-all-as-read": "Mark all as read",
    item: {
      "link:label": "Link",
      "link:button-text": "Open link",
    },
    type: {
      "activities-created": "<f>%{activityCount} new events</f> have been created.",
      "activity-cancelled": "<f>%{activityTitle}</f> has been cancelled.",
      "activity-created": "A new event has been created: <f>%{activityTitle}.</f>",
      "activity-post-created": "A new post has been published for <f>%{activityTitle}:</f>",
      "activity-post-comment-created": "<f>%{authorName}</f> replied:",
      "activity-question-answered": "Your question has been answered for <f>%{activityTitle}.</f>",
      "activity-start-date-changed": "The start date has been updated for <f>%{activityTitle}.</f>",
      "activity-starting-soon": "<f>%{activityTitle}</f> is about to start.",
      "companies-created": "<f>%{companyCount} new companies</f> have joined Kivo Career.",
      "companies-matched": "<f>%{companyCount} new companies</f> match your profile.",
      "company-created": "<f>%{companyName}</f> joined Kivo.",
      "company-matched": "A company matches your profile: <f>%{companyName}.</f>",
      "company-post-created": "<f>%{companyName}</f> published a new post:",
      "company-post-comment-created": "<f>%{authorName}</f> replied:",
      "department-created": "<f>%{departmentName}</f> joined Kivo.",
      "department-post-created": "<f>%{departmentName}</f> published a new post:",
      "department-post-comment-created": "<f>%{authorName}</f> replied:",
      "departments-created": "<f>%{departmentCount} new departments</f> have joined Kivo.",
      "job-expires-soon": "Last day to apply for <f>%{jobTitle}.</f>",
      "job-published": "A new job is available: <f>%{jobTitle}.</f>",
      "jobs-published": "<f>%{jobCount} new jobs</f> are available.",
      "membership-application-approved": "Your application to <f>%{membershipName}</f> has been approved.",
      "membership-application-approved-awaiting-completion":
        "Your application to <f>%{membershipName}</f> has been approved and is awaiting payment.",
      "membership-application-needs-more-info":
        "Your application to <f>%{membershipName}</f> needs updating.",
      "membership-application-rejected": "Your application to <f>%{membershipName}</f> has been rejected.",
      "membership-application-rejected-with-reason":
        "Your application to <f>%{membershipName}</f> has been rejected for the following reason:",
      "membership-invitation-created": "%{departmentName} invited you to <f>%{membershipName}.</f>",
      "membership-available": "A new membership is available: <f>%{membershipName}.</f>",
      "memberships-available": "<f>%{membershipCount} new memberships</f> are available.",
      "system-maintenance": "Planned maintenance on: <f>%{startDate} – %{endDate}.</f>",
      "ticket-received": "You've received a ticket for: <f>%{activityTitle}.</f>",
      "ticket-refunded": "Your ticket has been refunded for: <f>%{activityTitle}.</f>",
      "tickets-available": "Tickets available for: <f>%{activityTitle}.</f>",
    },
  },
  "notification-detail": {
    "header-text": "Notification",
  },
  "push-notifications-onboarding": {
    title: "You're missing out!",
    description:
      "Enable push notifications to stay updated on ticket releases, announcements from event organizers, and more.",
    "button-text": "Continue",
  },
}
