/**
 * Holds the English wording for signing up, the profile and the settings as one nested constant.
 * Nothing runs here: a lookup walks the names from the top down to a text or a plural entry, and
 * values such as an email address are put in where the text has a %{...} mark. The names are the
 * contract with the callers, while the wording is free to change. Since the constant is not
 * declared "as const", its values have the type string, so new wording never alters a type, but a
 * renamed or moved entry changes the paths that TxKeyPath accepts.
 */
export const account = {
  "app-onboarding": {
    prompt: {
      title: "Welcome to Kivo",
      description:
        "Kivo makes life as a student even better by connecting schools, student unions, potential employers, and study buddies in an easy-to-use mobile app.",
      button: { accept: "Explore features", reject: "Skip" },
    },
    slide: {
      events: {
        title: "Purchase tickets",
        description: "Keep tabs on what's going on at campus.",
      },
      memberships: {
        title: "Become a member",
        description: "Reap the benefits of being part of a membership.",
      },
      "campus-explorer": {
        title: "Explore your campus",
        description: "Find other departments and stay connected.",
      },
      career: {
        title: "Find work",
        description: "Search for companies and jobs that are right for you.",
      },
      profile: {
        title: "Everything in one place",
        description: "Find your saved items, tickets and more all in one place.",
      },
    },
  },
  onboarding: {
    "landing-page": {
      title: "Student life starts here",
      "email:textfield-placeholder": "Email address",
      "forgot-password-question:button-text": "Forgot your password?",
      "signup:button-label": "Sign up",
    },
    "reset-password": {
      title: "Forgot password",
      instructions: "Enter your email address to receive a link to create a new password.",
      pending: {
        title: "Done! Check your inbox",
        instructions:
          "Follow the link in the mail to create a new password. When you’re done, return to the app to sign in.",
      },
      error: {
        "invalid-email": "The provided email is invalid",
        "user-with-email-does-not-exists": "A user with the provided email does not exist",
      },
    },
    "sign-up-step-counter": "Sign up - step %{name}",
    "set-academics": {
      "picker:placeholder": "Select",
      "title-step-1": "Where do you study?",
      "title-step-2": "Select study level",
      "title-step-3": "What are your subjects?",
      "instructions-step-3":
        "Select the best matching categories. These will help provide a better experience in Kivo Career.",
      "section-picker:header-text": "Select section",
    },
    "set-personal-details": {
      title: "Enter your personal details",
      instructions: "You have to specify the email address associated with your student account",
      "first-name:textfield-placeholder": "First name",
      "last-name:textfield-placeholder": "Last name",
      "email:textfield-placeholder": "Email address",
      "go-to-signin:button-text": "Already have an account? <f>Sign in now</f>",
      error: {
        "not-school-email": "You have to specify the email address associated with your student account",
      },
    },
    "set-password": {
      title: "Create a password",
      instructions: "Your password should be unique and minimum 8 characters in length",
      "terms-and-condtions": {
        "part-1:info-text": "By signing up, you agree to our",
        "part-2:link-text": "terms and conditions",
      },
    },
    "verify-account": {
      title: "Verify your account",
      instructions:
        "An email has been sent to your address with a link to verify your account. If you have not received the email after a few minutes, please check your spam folder.",
      "other-address:info-text":
        "You have already signed up with %{email}. To use another address, cancel that sign up first.",
      "have-not-received-email-question:link-text": "Still haven't received an email?",
      "resend-verification-email:button-text": "Re-send verification e-mail",
      failure: "Your email has not been verified.\nPlease check your inbox,\nor try the resend button below",
      "complete-signup": "Complete signup",
      "cancel-signup": {
        "button-text": "Cancel sign up",
        instructions: "Are you sure you want to cancel sign up?",
        "confirm:button-text": "Yup, cancel sign up",
        "cancel:button-text": "Nope, I want to continue",
      },
    },
    "verify-student-email": {
      dialog: {
        title: "Verification needed",
        message:
          "You have to verify that you are student before you can use this offer. Please provide a valid student email address below.",
        "student-email:input-label": "Student email",
        "send-verificaton-email:button-text": "Send verification email",
      },
      "email-sent:toaster-message":
        "Verification email sent. Please check your inbox and follow the instructions.",
      error: {
        "invalid-student-email": "The email provided is not a valid student email",
        "student-email-already-in-use": "This email has already been used to verify another account",
      },
    },
    "signup-success": {
      title: "Sign up complete",
      text: "Sweet!\nYou're all set.\nWelcome to Kivo!",
      "lets-get-started:button-text": "Let's get started",
    },
  },
  "onboarding-role-student": {
    "add-info:button-text": "Add info",
    "sign-out:button-text": "Sign out",
    "submit:button-text": "Submit",
    instructions: {
      heading: "More info needed",
      body: "Your Kivo account was created outside the app. In order to continue, you have to provide some additional information.",
    },
  },
  "profile-screen": {
    "kivo-master-card": {
      "empty-state":
        "You don't own any memberships... yet.\nPlease visit the memberships tab to explore your options.",
    },
    "connected-memberhip-count:link-text": {
      zero: "No memberships connected",
      one: "One membership connected",
      other: "%{count} memberships connected",
    },
    following: {
      "section-title": "Following",
      "user-count": { one: "1 User", other: "%{count} Users", zero: "0 Users" },
      "department-count": { one: "1 Department", other: "%{count} Departments", zero: "0 Departments" },
      "company-count": { one: "1 Company", other: "%{count} Companies", zero: "0 Companies" },
    },
    "purchased-tickets": {
      "section-title": "Your upcoming tickets",
      "section-description": "Transferred tickets will appear in your email inbox only.",
      placeholder: "You have no tickets",
    },
    "saved-activities": { "section-title": "Saved events", placeholder: "No saved events" },
    "saved-offers": { "section-title": "Saved offers", placeholder: "No saved offers" },
    "saved-jobs": { "section-title": "Saved jobs", placeholder: "No saved jobs" },
    "private-content-divider": "Only visible to you",
  },
  settings: {
    "header-text": "Settings",
    "app-version:label": "Version %{versionNumber}",
    language: {
      "language:picker:label": "Language",
      "language:picker:header-text": "Choose language",
    },
    "menu-item": {
      "general-settings": "General",
      notifications: "Notifications",
      "about-kivo": "About Kivo",
      "get-in-touch": "Contact",
      signout: "Log out",
      "delete-account": "Delete account",
    },
    general: { "header-text": "General settings" },
    "user-details": {
      "header-text": "Edit profile",
      "personal-info:section-title": "Personal info",
      "academic-info:section-title": "Education",
      "place-of-study:section-title": "Place of Study",
      "place-of-study:section-description": "Changing the place of study will restart the app.",
      placeholder: "Not filled in yet",
    },
    notifications: {
      "header-text": "Notifications",
      "threads-group": {
        title: "Posts",
        "auto-subscribe-to-post": {
          title: "Auto subscribe",
          description: "Subscribe to a post automatically when commenting on a post.",
        },
      },
    },
    career: {
      "header-text": "Career settings",
      "connect-group": {
        title: "Connect",
        "auto-subscribe-to-post": {
          title: "Auto confirm connection",
          description:
            "Automatically approve the sharing of personal data with companies you connect with using the Connect feature.",
        },
      },
    },
    "kivo-pay": {
      "header-text": "Kivo Pay",
      placeholder: "Your credit cards\nwill show here",
      "payment-methods:section-title": "Payment methods",
      "payment-methods:card-label": "%{cardProviderName} ending in %{lastFourDigits}",
      "adding-payment-cards-instructions":
        "When buying tickets, you can choose to save your payment card. It shows up here once the purchase is complete, and the card you saved last is preselected the next time you check out.\n\nNo need to rush: while you add a new card during checkout, the tickets in your cart stay reserved for a few minutes 😊",
    },
    "about-kivo": {
      "header-text": "About Kivo",
      title: "By students, for students",
      body: "Kivo is built for students, by students. We know that student life is much more than lectures and exams, and that it's easy to miss the best parts. That's why we made a compass for everything that happens on and off campus. And when you start wondering what comes after your studies, we'll guide you to the employer that's right for you. Always on your terms.",
    },
    support: {
      "header-text": "Get in touch",
      "sender:label": "From",
      "receiver:label": "To",
      "receiver-name": "Kivo team",
      message: {
        "title:textfield-label": "Title",
        "title:textfield-placeholder": "What seems to be the matter?",
        "title-max-nbr-of-characters": "(max %{maxCharNbr} characters)",
        "body:textfield-label": "Message",
        "body:textfield-placeholder": "Write your message here",
      },
      success: "Thanks for contacting us!\nWe usually answer within 24 hours.",
      "no-answer":
        "We can't tell whether your message arrived. It stays here, in case you want to send it again.",
    },
    "delete-account": {
      "callout-text": "Are you sure you want to delete your account?",
      "button-text": "Delete account",
      "cancel:button-text": "Nope, I want to keep it",
      "confirm-dialog": {
        heading: "Confirm",
        body: "This action cannot be undone",
        "confirm-delete:button-text": "Yes, delete my account",
      },
    },
  },
  "student-portal": { "header-text": { default: "Student portal" } },
  "study-level": {
    "header-text": "Study level",
    "associate-degree": "Associate degree",
    bachelor: "Bachelor",
    master: "Master",
    phd: "PhD",
  },
  "subject-area-select": {
    "header-text": "Subjects",
    "info-text": "The job opportunities in Kivo Career are matched to your selected fields of study.",
    "all-selected": "All subjects",
    "empty-state": "No subjects selected",
    "can-not-find-subject-question:link-text": "Can't find what you're looking for?",
  },
}
