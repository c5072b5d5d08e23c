/**
 * Provides the English wording for the job and company side of the app, from search and filter to
 * company pages, job pages and the introduction. Like any constant table it does nothing by
 * itself: callers pick an entry by its path and hand over the count or the values it mentions.
 * Companies and jobs have parallel groups with matching inner names, so a text for one usually has
 * a counterpart for the other that should be kept in the same tone.
 */
export const career = {
  "booster-ad": {
    "sponsored-indicator": "Sponsored",
  },
  career: {
    "header-text": "Kivo Career",
    "company-search": {
      "field-placeholder": "Search companies",
    },
    "tab-title": {
      companies: "Companies",
      jobs: "Jobs",
    },
    "result-count": "%{resultCount} results",
    "toggle-map:button-text": "Map",
    "toggle-list:button-text": "List",
    filter: {
      "header-text": "Career filter",
      "info-text": "Explore companies and jobs effortlessly with our handy filters.",
      "apply:button-text": "Apply",
      "reset:button-text": "Clear filters below",
      "open-filter:button-text": "Filter",
      refused: "Your new filter couldn't be used. The one before still applies.",
      "filter-summary": {
        "education-count:label": "Subjects: %{count}",
        "search-area-count:label": {
          zero: "Entire world",
          one: "Search areas: %{count}",
          other: "Search areas: %{count}",
        },
        "employment-type-count:label": "Type of positions: %{count}",
        "industry-count:label": "Industries: %{count}",
        "perk-count:label": "Perks: %{count}",
        "employee-count-count:label": "Employee counts: %{count}",
      },
      "profile-group": {
        "study-level:badge-label": "Level: %{studyLevel}",
        "subject-areas:badge-label": "Subjects: %{subjectArea}",
        "info-text": "Study level and subjects are set in your profile.",
        "update-profile:link-text": "Update profile settings",
      },
      "education:section-title": "Education",
      "add-educations:button-text": "Add education",
      "search-educations": {
        "header-text": "Education",
        "textfield-placeholder": "Search for your education",
        "apply-changes:button-text": "Save changes",
      },
      "employment-type:section-title": "Type of position",
      "on-sight-or-remote:section-title": "On-site / Remote",
      "number-of-employees:section-title": "Company size",
      "search-area:section-title": "Search area",
      "search-area-count": {
        one: "%{count} area selected",
        other: "%{count} areas selected",
        zero: "No areas selected",
      },
      "add-search-area:button-text": "Add search area",
      "edit-search-area": "Edit search area",
      "select-search-areas": {
        "header-text": "Search area",
        "delete-all-areas:button-text": "Clear",
        "start-draw-on-map-mode:button-text": "Draw",
      },
      "apply-filter:button-text": "Apply filter",
    },
    "employment-types": {
      fulltime: "Full-time",
      internship: "Internship",
      parttime: "Part-time",
      seasonal: "Summer job",
      summer_job: "Summer job",
      thesis: "Thesis",
      apprenticeship: "Apprenticeship",
    },
    "companies-screen": {
      "header-text": "Companies",
      placeholder: "No companies found",
    },
    "company-list": {
      placeholder: "No companies found\nTry changing your filter",
      "count-label": {
        one: "1 Company",
        other: "%{count} Companies",
      },
    },
    "company-profile": {
      action: {
        follow: "Follow",
        unfollow: "Unfollow",
        connect: "Connect",
        connected: "Connected",
        disconnect: "Disconnect",
        share: "Share",
        "visit-website": "Visit website",
        "send-email": "Send email",
      },
      "connect-qr-error": {
        "header-text": "Connect QR",
        message: "Something went wrong\nPlease try scanning again.",
        "scan-again:button-text": "Scan again",
      },
      "invalid-connect-qr": {
        "header-text": "Inactive QR Code",
        info: "The QR code you scanned is inactive.",
        "go-to-companies:button-text": "View companies",
      },
      "connect-dialog": {
        "new-follower-info": "You're now following %{companyName}",
        "old-follower-info": "You're already following %{companyName}",
        title: "Do you want to connect with %{companyName}?",
        info: "This makes your profile available for review and potential future contact from the company.",
        "terms:link-text": "Understand what data you're sharing.",
        "dismiss:button-text": "Not now",
        "connect-feedback": {
          "already-connected": "You're already connected to %{companyName}",
          success: "You're now connected with %{companyName}",
          error: "",
        },
        "shared-data:header-text": "Shared data",
      },
      "disconnect-dialog": {
        title: "Do you want to disconnect from %{companyName}?",
        info: "This means %{companyName} will lose your information and won't be able to contact you.",
        "stay-connected:button-text": "Stay connected",
        "disconnect-feedback": {
          success: "You disconnected from %{companyName}",
          error: "",
        },
      },
      "section-title": {
        "fun-facts": "Fun facts",
        perks: "Perks",
        details: "Details",
        "type-of-positions": "Type of positions",
        "looking-for": "Looking for",
        "academic-fields": "Academic fields",
        tags: "Tags",
        "available-offers": "Available offers",
        "currently-recruiting": "Currently recruiting",
        locations: "Locations",
      },
      "click-for-perk-details:hint": "Tap a perk to read more",
      placeholder: "No company found",
      "map-screen-header-text": "Locations",
      "perks-screen-header-text": "Perks",
    },
    "company-card": {
      "more-employment-types-hint": "+%{employmentTypeCount}",
      "connect-indicator-tooltip": "You're connected with %{companyName}",
      "hot-employers-right-now": {
        one: "Hot employer right now",
        other: "Hot employers right now",
      },
    },
    "company-profile-modal": {
      "empty-state": "Could not load data",
    },
    "job-list": {
      placeholder: "No jobs found\nTry changing your filter",
      "count-label": {
        one: "1 Job",
        other: "%{count} Jobs",
      },
    },
    "job-details": {
      action: {
        save: "Save job",
        share: "Share job",
      },
      "more-locations-hint": "+%{locationCount} more",
      "time-since-posted:verb-prefix": "Posted",
      "section-title": {
        locations: "Locations",
        "job-qualifications": "Qualifications",
        "last-application-date": "Last application date",
      },
      "call-to-action": {
        "company-profile:link-text": "View company",
        "job-website:link-text": "View more and apply",
        "job-email:link-text": "Send a message",
      },
      "no-job-found:header-text": "Back to the job list",
      placeholder: "This job is no longer available",
    },
    "job-modal": {
      "empty-state": "Could not load data",
    },
    "jobs-screen": {
      "header-text": "Job listings",
      placeholder: "No job listings found",
    },
    "offers-screen": { placeholder: "No offers found" },
    onboarding: {
      "header-title": "Kickstart your career",
      "header-instructions": "Discover companies and jobs aligned with your studies.",
    },
    intro: {
      prompt: {
        title: "Welcome to Kivo Career",
        description: "Kivo Career matches employers and jobs based on your academic profile.",
        "explore-features:button-text": "Explore features",
        "skip-intro": "Skip",
      },
      slide: {
        explore: {
          title: "Filter & explore",
          description:
            "Wanna work for a small sized retail company in the western part of Düsseldorf that offers collective agreement and great coffee? We've got you covered!",
        },
        follow: {
          title: "Follow",
          description: "Found a perfect match? Follow them and never miss an update.",
        },
        connect: {
          title: "Connect",
          description: "Wanna get their attention? Join their talent pool!",
        },
      },
    },
  },
  "following-companies-screen": {
    "header-text": "Following Companies",
    placeholder: "You are not following any companies",
  },
  "industry-select": {
    "header-text": "Industries",
    "all-selected": "All industries",
    "empty-state": "No industries selected",
  },
  "perk-select": {
    "header-text": "Perks",
    "all-selected": "All perks",
    "empty-state": "No perks selected",
  },
  "work-model": {
    onsite: "On site",
    hybrid: "Hybrid",
    remote: "Remote",
  },
}
