/**
 * Collects English text used across screens: buttons, errors, permissions, pickers, field labels
 * and prices. Price labels are keyed by currency code, and an amount of 50 in EUR gives "€50" as
 * main unit or "50c" as lowest denomination. DKK, NOK and SEK have a main unit only, so code
 * asking for the smaller one must cope with its absence. An unknown user and a wrong password
 * share one message, which keeps a failed sign-in from telling which of the two was wrong; edit
 * them together. Limits such as the 8 password characters are written into the text, while image
 * sizes are passed in. The generic error has a line break, and its one-line variant suits tight
 * spaces.
 */
export const shared = {
  action: { "edit-profile": "Edit profile" },
  button: {
    cancel: "Cancel",
    "confirm-question": "You sure?",
    done: "Done",
    finish: "Finish",
    follow: "Follow",
    following: "Following",
    connect: "Connect",
    connected: "Connected",
    disconnect: "Disconnect",
    "got-it": "Got it!",
    "lets-go": "Let's go",
    next: "Next",
    nope: "Nope",
    "remind-me-later": "Remind me later",
    retry: "Retry",
    save: "Save",
    select: "Select",
    "see-all": "See all",
    "see-less": "See less",
    "see-more": "See more",
    send: "Send",
    share: "Share",
    "show-less": "Show less",
    "show-more": "Show %{count} more",
    signin: "Sign in",
    signup: "Sign up",
    "terms-and-conditions": "Terms & Conditions",
    "yes-please": "Yes please",
    "go-to-settings": "Go to settings",
  },
  checkbox: { "select-all": "Select all" },
  "empty-state": {
    generic: "Nothing to show right now",
    "generic-error": "Can not load the page at the moment",
  },
  error: {
    "apply-for-membership": {
      "other-period": "You have already applied for another period.\nWithdraw that application first.",
    },
    authentication: {
      "cannot-handle-verification-email-request":
        "You have to wait before requesting a new verification e-mail. Please try again in a couple of minutes.",
      "email-already-in-use": "An account with this email address already exists",
      "invalid-email": "The email address is not valid",
      "invalid-user-role":
        "You have signed in with an account that was created outside the Kivo app. In order to access the app, sign up a new user with a different email down below.",
      "requires-recent-login": "Finish by signing in",
      "too-many-requests": "Too many attempts. Please try again later.",
      "user-not-found": "The email or password is incorrect",
      "weak-password": "Your password must be at least 8 characters long",
      "wrong-password": "The email or password is incorrect",
    },
    "career-filter": {
      "at-least-one-eduction": "You have to specify at least one education",
      "at-least-one-type-of-position": "You have to specify at least one type of position",
    },
    connection: { generic: "It seems you've lost internet connection" },
    "kivo-systems": {
      "heavy-traffic":
        "Kivo is experiencing heavy traffic at the moment.\nWe apologize for any inconvenience this may cause.",
    },
    generic: "Something went wrong.\nPlease try again!",
    "generic:one-line": "Something went wrong. Try again.",
    "generic-required-form-field": "This field is required",
    "invalid-email": "Invalid email",
    password: {
      "too-long": "Your password is too long",
      "too-short": "Your password is too short",
    },
    "purchase-ticket": {
      "ticket-type": {
        "not-enough-available-tickets": 'Not enough available tickets of type "%{ticketTypeName}"',
        "sales-period-has-not-begun": 'Ticket type "%{ticketTypeName}" has not begun its sales period',
        "sales-period-has-ended": 'Ticket type "%{ticketTypeName}" has ended its sales period',
        "user-ticket-count-exceeded": 'You cannot buy more tickets of ticket type "%{ticketTypeName}"',
      },
      "missing-answer":
        "You have to provide additional required information, for one or more tickets, in the previous step",
      "unanswered-order":
        "We got no answer to your last order, which may still hold your tickets.\nIf so, you can order them again in a while.",
      "payment-timeout": {
        one: "Time ran out. The purchase was not completed.\nTry reserving your ticket again.",
        other: "Time ran out. The purchase was not completed.\nTry reserving your tickets again.",
      },
    },
    question: {
      empty: "You can't post an empty question",
      "too-long": "Your question is too long!",
    },
    support: {
      title: { "too-long": "Your title is too long" },
      message: { "too-long": "Your message is too long" },
    },
    "value-is-required": "Required",
    "video-player": { generic: "Cannot play video" },
  },
  "error-screen": {
    sorry: "Sorry!",
    "friendly-error-message": "We've made a whoopsie",
    "reset-error:button-text": "Reset app",
  },
  "form:generic": {
    "optional-form-field-indicator": "Optional",
    "select-label": "Select an option",
    "freetext-question": "Enter your answer",
  },
  generic: {
    error: {
      min: "At least one required",
      max: "Cannot be more than %{maxCount}",
    },
    "report-content-success:toaster": "Report sent",
    "content-edited:trailing-text": "Edited",
    "search-field-placeholder": "Search...",
    "copied-to-share": "Copied. Paste it wherever you want to share it.",
  },
  "link-label": { "app-settings": "Go to app settings" },
  "list-module": {
    "filtered-jobs": { title: "Find your perfect job" },
    "department-carousel": {
      title: "Explore your campus",
      description: "Follow the departments you like and never miss what they're up to.",
    },
  },
  "image-select": {
    "pick-from-library": "Pick from library",
    "take-picture": "Take a new pic",
    "remove-photo": "Remove profile picture",
    error: {
      validation: {
        "file-size": "The image file size is too large. Maximum is %{maxImageFileSize}MB.",
        "image-height": {
          min: "The image must be at least %{minImageSize} pixels in hight.",
          max: "The image is too large. Maximum height is %{maxImageSize} pixels.",
        },
        "image-width": {
          min: "The image must be at least %{minImageSize} pixels in width.",
          max: "The image is too large. Maximum width is %{maxImageSize} pixels.",
        },
      },
      "camera-permission-dialog": {
        title: "Camera access needed",
        message: "Kivo needs access to your camera before you can take photos.",
        "grant-permission:button-text": "Grant permission",
      },
      "camera-unavailable": "The camera is unavailable. Please check the phone's settings and try again.",
    },
  },
  "maintenance-screen": {
    hello: "Hello!",
    "friendly-message":
      "Kivo is getting some scheduled maintenance and will be back shortly.\n\nSorry about the wait! We hope you'll enjoy what's waiting on the other side.",
  },
  "no-network-screen": {
    hello: "Whoops!",
    "friendly-message": "There appears to be trouble with your internet connection.",
    "go-on:button-text": "Continue",
  },
  navigation: {
    "tab-bar-title": {
      events: "Events",
      memberships: "Memberships",
      career: "Career",
      explore: "Explore",
      notifications: "Notifications",
      offers: "Offers",
    },
  },
  pager: { "complete:button-text": "Get started" },
  permission: {
    "push-notifications": {
      title: "Enable notifications",
      message: "To allow Kivo to send notifications, you need to enable them in the settings app.",
    },
    camera: {
      title: "No camera access",
      message: "In order to use the camera inside Kivo, please grant relevant permissions.",
      "button-text": "Continue",
    },
    location: {
      title: "No location access",
      message: "To see what is near you, allow Kivo to use your location in the settings of your browser.",
    },
    "media-library": {
      title: "No library access",
      message: "In order to use your library inside Kivo, please grant relevant permissions.",
      "button-text": "Continue",
    },
  },
  "user-permission": {
    "screen-brightness": { instructions: "Give Kivo access to set screen brightness" },
  },
  "picker-header-text": {
    language: "Choose language",
    country: "Select country",
    school: "Select school",
    union: "Select student union",
    section: "Select section",
    "study-year": "Study year",
    semester: "Semester",
  },
  "picker-label": {
    language: "Language",
    country: "Select country",
    school: "Select school",
    union: "Select student union",
    section: "Select section",
    "study-level": "Study level",
    "study-year": "Study year",
    semester: "Semester",
  },
  "placeholder-fallback": "Nothing to show here",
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
      "start-scanning": "Start scanning",
      loading: "Loading...",
      "continue-scanning": "Continue scanning",
    },
  },
  "late-code": {
    renewing: "Kivo has been updated. One moment…",
    outdated:
      "Kivo has been updated, and this page has to be reloaded. Finish what you have begun first, or copy what you have written.",
    missing: "This part of Kivo can't be loaded right now. Try again in a while.",
    "renew:button-text": "Reload",
  },
  "remote-update-dialog": {
    title: "Critical update available",
    message:
      "Reload the app to install. You may cancel and continue on your own risk. The update will install next time you launch the app.",
    cta: "Reload",
  },
  "section-title": {
    details: "Details",
    description: "Description",
    "image-gallery": "Gallery",
    "profile-about": "About",
    "questions-and-answers": "Questions & answers",
    "social-details": "Social media",
    "upcoming-events": "Upcoming events",
  },
  storybook: {
    placeholder: "Write something here",
    field: "A field",
  },
  "textfield-label": {
    email: "Email address",
    "email-confirmation": "Confirm email address",
    "student-email": "Student email address",
    "first-name": "First name",
    "food-preferences": "Food preferences",
    "last-name": "Last name",
    bio: "Bio",
  },
  "textfield-placeholder": {
    email: "kim.lind@mail.example",
    "talmu-email": "example@student.talmu.example",
    "first-name": "First name",
    "food-preferences": "E.g. vegetarian, no nuts",
    "full-name": "First and last name",
    "last-name": "Last name",
    password: "Password",
  },
  tooltip: {
    "calendar-tab": "We've moved a few things around. You can view all your upcoming events here.",
  },
  "update-screen": {
    sorry: "Oopsie!",
    "friendly-message":
      "This app version is no longer supported. But no need to panic! There is even more Kivoness on the other side of this update.",
    "update-app:button-text": "Update app",
    "current-version": "Current version: %{appVersion}",
  },
  user: { deleted: { name: "Deleted user" } },
  "view-all-generic": "View all",
}
