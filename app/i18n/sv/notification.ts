/**
 * Provides the Swedish sentences for the notification list, its detail header and the push prompt,
 * with one entry per kind of event under type. Singular and plural are separate keys here, not
 * count forms: activity-created names one title, while activities-created takes a count and would
 * read \"1 nya event\" for a single item, so it suits two or more. The <f> pairs mark the
 * emphasised part, and where a sentence ends on a value the full stop or colon often sits inside
 * the tag, so none should be added after the value. Sentences ending in a colon, such as
 * \"svarade:\", expect the quoted content to follow them.
 */
export const notification = {
  notifications: {
    "header-text": "Notiser",
    placeholder: "Här kommer du att se dina notiser",
    "mark-all-as-read": "Markera alla som lästa",
    item: {
      "link:label": "Länk",
      "link:button-text": "Öppna länken",
    },
    type: {
      "activities-created": "<f>%{activityCount} nya event</f> har skapats.",
      "activity-cancelled": "<f>%{activityTitle}</f> är inställt.",
      "activity-created": "Ett nytt event har skapats: <f>%{activityTitle}.</f>",
      "activity-post-created": "Det finns ett nytt inlägg i <f>%{activityTitle}:</f>",
      "activity-post-comment-created": "<f>%{authorName}</f> svarade:",
      "activity-question-answered": "Du har fått svar på din fråga om <f>%{activityTitle}.</f>",
      "activity-start-date-changed": "Det finns ett nytt startdatum för <f>%{activityTitle}.</f>",
      "activity-starting-soon": "<f>%{activityTitle}</f> börjar strax.",
      "companies-created": "<f>%{companyCount} nya företag</f> har gått med i Kivo Karriär.",
      "companies-matched": "<f>%{companyCount} nya företag</f> matchar din profil.",
      "company-created": "<f>%{companyName}</f> har gått med i Kivo.",
      "company-matched": "Ett företag matchar din profil: <f>%{companyName}.</f>",
      "company-post-created": "<f>%{companyName}</f> har publicerat ett nytt inlägg:",
      "company-post-comment-created": "<f>%{authorName}</f> svarade:",
      "department-created": "<f>%{departmentName}</f> har gått med i Kivo.",
      "department-post-created": "<f>%{departmentName}</f> har publicerat ett nytt inlägg:",
      "department-post-comment-created": "<f>%{authorName}</f> svarade:",
      "departments-created": "<f>%{departmentCount} nya föreningar</f> har gått med i Kivo.",
      "job-expires-soon": "Sista dagen att söka <f>%{jobTitle}.</f>",
      "job-published": "Det finns ett nytt jobb att söka: <f>%{jobTitle}.</f>",
      "jobs-published": "<f>%{jobCount} nya jobb</f> finns att söka.",
      "membership-application-approved": "Din ansökan till <f>%{membershipName}</f> är godkänd.",
      "membership-application-approved-awaiting-completion":
        "Din ansökan till <f>%{membershipName}</f> är godkänd och väntar på betalning.",
      "membership-application-needs-more-info":
        "Din ansökan till <f>%{membershipName}</f> behöver uppdateras.",
      "membership-application-rejected": "Din ansökan till <f>%{membershipName}</f> har fått avslag.",
      "membership-application-rejected-with-reason":
        "Din ansökan till <f>%{membershipName}</f> har fått avslag av följande skäl:",
      "membership-invitation-created": "%{departmentName} har bjudit in dig till <f>%{membershipName}.</f>",
      "membership-available": "Det finns ett nytt medlemskap: <f>%{membershipName}.</f>",
      "memberships-available": "Det finns <f>%{membershipCount} nya medlemskap.</f>",
      "system-maintenance": "Planerat underhåll: <f>%{startDate} – %{endDate}.</f>",
      "ticket-received": "Du har fått en biljett till: <f>%{activityTitle}.</f>",
      "ticket-refunded": "Du har fått pengarna tillbaka för din biljett till: <f>%{activityTitle}.</f>",
      "tickets-available": "Det finns biljetter till: <f>%{activityTitle}.</f>",
    },
  },
  "notification-detail": {
    "header-text": "Notis",
  },
  "push-notifications-onboarding": {
    title: "Missa inget!",
    description:
      "Slå på notiser så får du veta när biljetter släpps, när arrangörer har nyheter och mycket mer.",
    "button-text": "Fortsätt",
  },
}
