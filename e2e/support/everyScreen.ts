/*
 * Brings a visitor to the app's screens, one function per screen, so that a test can go through
 * them by name. Signed-in screens come from a table of a text to wait for and a way to open; a
 * visit navigates through the app's own test handle, waits for the route, then for the text.
 * Further visits press on to menus, forms and errors within a screen. The signed-out visits empty
 * the browser first and mostly go through the app's own buttons. The steps of one visit depend on
 * each other and must run in order.
 */
import { CompanyKey } from "../../app/theme/wellKnownKeys"
import type { AnyParamList, RouteName } from "../../app/utils/navigation/routes"
import type { controlOf } from "./Control"
import { checkoutSteps } from "./checkoutSteps"
import { signUpSteps } from "./signUpSteps"
import type { Visitor } from "./visitorOf"

/**
 * Navigators aren't screens to look at, so whatever ends in "Stack" falls out by the template
 * type, such as "settingsStack", and the two other containers by name. A new navigator with
 * another ending would be asked for a line in the table.
 */
type ScreenName = Exclude<RouteName, `${string}Stack` | "bottomTabs" | "scaffold" | SignedOutName>
type SignedOutName =
  | "campusExplorer"
  | "landingPage"
  | "resetPassword"
  | "resetPasswordPending"
  | "roleStudentOnboardingScreen"
  | "signup"
  | "verifyAccount"

/** What to open a screen with, or the steps that lead there. */
type Opening<Name extends RouteName> = AnyParamList[Name] | (() => Promise<unknown>)
/** What a screen shows once it works: a text, best one from the server, or the name of something without text. */
type Shown = string | RegExp
/**
 * The opening may be left out only where the route's params may be undefined: `departmentExplorer`
 * compiles with a text alone, while a route that needs a key doesn't compile until it is given
 * params or a function.
 */
type Visit<Name extends RouteName> = undefined extends AnyParamList[Name]
  ? [Shown, Opening<Name>?]
  : [Shown, Opening<Name>]
/**
 * Mapped over the names, so that a missing name is a compile error and each line is checked
 * against the params of its own route, not against those of some other one.
 */
type Visits<Names extends RouteName> = { [Name in Names]: Visit<Name> }

/**
 * These keys must exist in the backend's sample data, and the texts awaited in the table belong to
 * them: change a key here and the lines that use it need other texts.
 */
const activityKey = "club-night"
const companyKey = "nordljus-energi"
const departmentKey = "formula-fyris"
const membershipTypeKey = "choir-singer"
const offerKey = "angan-coffee"
const postKey = "hackathon-team"

/**
 * What `useApp` returns fits this type. Its `url` is empty and its `control` undefined until its
 * `beforeAll` has run, and both are taken out as soon as `everyScreen` is called, so call it only
 * after that.
 */
type Backend = { url: string; control: ReturnType<typeof controlOf> }

/** Fails where no navigator has the screen: the app itself stays where it is then. */
export const openScreen = async ({ page }: Visitor, name: string, params?: object) => {
  // The callback runs in the browser and can't see variables of the test, so name and params
  // travel as an argument and have to be serializable. The app must already be open with its
  // navigation ready, or the dispatch throws.
  await page.evaluate(
    ({ name, params }) => window.kivo.navigation!.dispatch({ type: "NAVIGATE", payload: { name, params } }),
    { name, params },
  )
  // For a nested screen the inner name is awaited: "settingsStack" with `{ screen: "kivoPay" }`
  // waits for "kivoPay", while "activityDetail" without `screen` waits for itself. Only one level
  // is unpacked, so a tab's visit waits for "homeStack", not for "home".
  const { screen = name } = { ...params } as { screen?: string }
  // Looks for the name anywhere in the navigation state, so a route that lies further down in a
  // stack also counts, and one whose data is still loading does too. That is why the visits wait
  // for a text afterwards. Without a state the empty string keeps the check false instead of
  // throwing, until the wait times out.
  await page.waitForFunction(
    (route) => JSON.stringify(window.kivo?.navigation?.getRootState() ?? "").includes(`"name":"${route}"`),
    screen,
  )
}

/** Every screen of the app: a new route doesn't compile before it has its line here. */
export const everyScreen = (visitor: Visitor, { url, control }: Backend) => {
  const { press, shown } = visitor
  const { addTicket } = checkoutSteps(visitor)
  const images = ["one", "two"].map((name) => {
    const picture = `${url}/pictures/landscape/${name}/original.svg`
    return { md: picture, xl: picture }
  })

  const open = (name: string, params?: object) => openScreen(visitor, name, params)
  // Gives back a function and opens nothing yet; the table is built in one go, and each navigation
  // has to wait until its visit is called.
  const within = (stack: string, screen: string, params?: object) => () => open(stack, { screen, params })
  // Nests twice: `inTab("homeStack", "home")` opens "bottomTabs" with screen "homeStack", whose
  // own params name the screen "home".
  const inTab = (tab: string, screen: string) => within("bottomTabs", tab, { screen })
  /** For a screen that shows what the one before it has loaded. */
  const from = (first: ScreenName, name: string, params: object) => async () => {
    // Runs the whole visit of the first screen, including the wait for its text, so its data has
    // arrived before the second one opens. `visits` is declared further down, which works because
    // this runs only once a visit is called.
    await visits[first]!()
    await open(name, params)
  }
  // Presses the buttons one after the other in the order given, each once the press before it is
  // done.
  const pressOn =
    (name: string, params: object | undefined, ...buttons: (string | RegExp)[]) =>
    async () => {
      await open(name, params)
      for (const button of buttons) await press(button)
    }
  // Starts from the event's own page and its "Buy" button. This dinner has a question for its
  // guests, so "Continue" leads to `requestedInfo`; for the club night the same press leads
  // straight to the checkout.
  const buyTickets = async () => {
    await open("activityDetail", { activityKey: "formal-dinner" })
    await press("Buy")
    await addTicket("Dinner")
  }
  // The params say `initialScreen` and not `screen`, so `openScreen` waits for the stack's name
  // only. Whoever goes on from here relies on the next locator to wait for the periods.
  const choosePeriod = () =>
    open("membershipCheckoutStack", { membershipTypeKey, initialScreen: "membershipPeriods" })
  // A period is ticked before "Continue", which then leads on to the application form.
  const applyForMembership = async () => {
    await choosePeriod()
    await visitor.page.getByRole("checkbox", { name: /This term/ }).click()
    await press("Continue")
  }

  // Each line holds the text to wait for, then params or a function. Params are opened under the
  // line's own name; a screen inside a stack or behind a button needs a function that takes the
  // way there. A line with a text alone opens without params.
  const screens: Visits<ScreenName> = {
    home: ["Summer on the turbines", inTab("homeStack", "home")],
    calendar: ["Klubbkväll på Kajplats", inTab("calendarStack", "calendar")],
    membershipTypes: ["Friends of the spex", inTab("membershipStack", "membershipTypes")],
    careerExplorer: ["Wind, water and a little stubbornness.", inTab("careerStack", "careerExplorer")],
    offersExplorer: ["Refill for free, all day", inTab("offersStack", "offersExplorer")],

    activityDetail: ["Kajplats 7, Fyrisvalla", { activityKey }],
    activityPost: ["You are both hired 😄", { postKey, activityKey: "hackathon" }],
    activityPosts: ["It has to be Elsa and the Oars!", { activityKey }],
    faq: ["Can I bring a friend who isn't a student?", { activityKey }],
    departmentActivities: ["The new car is here", { departmentKey }],
    departmentDetail: ["One electric racing car, forty students and too little sleep.", { departmentKey }],
    departmentExplorer: ["Fyris Robotik"],
    departmentFollowers: ["Alva Andersson", { departmentKey, departmentName: "Formula Fyris" }],
    departmentOffers: [
      "Half-price burger before eight",
      { departmentKey: "klubb-kajplats", departmentName: "Klubb Kajplats", recordContext: "" },
    ],
    departmentPost: ["Sparky", { departmentKey, postKey: "name-the-car" }],
    departmentPosts: ["Sparky", { departmentKey }],
    departments: ["Formula Fyris", { departmentKeys: [departmentKey] }],
    followingDepartments: ["Fyrisspexet"],
    zyrNode: ["Kemi", { zyrNodeKey: "teknologkaren-fyris", isFullScreen: true }],
    mapScreen: [
      "Map",
      {
        headerText: "Where we are",
        locations: [{ coordinates: { latitude: 59.8, longitude: 17.6 }, label: "Here" }],
      },
    ],

    companies: ["Wind, water and a little stubbornness.", { companyKeys: [companyKey] }],
    companyLocations: ["Storgatan 3, Norrsken", { companyKey }],
    companyOffers: [
      "Three months of electricity without a fee",
      { companyKey, companyName: "Nordljus Energi", recordContext: "" },
    ],
    companyPost: ["It was a very good sandwich.", { companyKey, postKey: "nordljus-visit" }],
    companyProfile: ["Our tallest turbine is named after the canteen's cook.", { companyKey }],
    followingCompanies: ["Pixelverket"],
    funFact: [
      "Every game hides a moose.",
      { companyKey, funFact: "Every game hides a moose.", layout: null },
    ],
    jobs: ["Summer on the turbines", { companyKey }],
    jobScreen: ["Elsa Lindqvist", { jobKey: "turbine-summer" }],
    perks: ["The wind doesn't keep office hours either.", { companyKey }],
    careerOnboarding: ["Welcome to Kivo Career"],
    careerFilter: ["Type of position", within("careerFilterStack", "careerFilter")],
    areaSelect: ["Draw", within("careerFilterStack", "areaSelect")],
    industrySelect: ["Accounting", within("careerFilterStack", "industrySelect")],
    perkSelect: ["🐶 Dogs welcome", within("careerFilterStack", "perkSelect")],

    offerDetail: ["offers@angan-coffee.example", { offerKey }],
    offerCode: [/^SNOW/, pressOn("offerDetail", { offerKey: "talvenor-night-train" }, "Get discount code")],
    offerLocations: ["Fyrisvalla station, platform 2", { offerKey }],
    offerSelect: [
      "20% off headphones that hush the library",
      { ownerKey: CompanyKey.Korvex, ownerType: "company" },
    ],
    consumeOfferFeedback: [
      "offers@angan-coffee.example",
      from("offerDetail", "consumeOfferFeedback", { offerKey }),
    ],
    offersFilter: ["All categories", within("offersFilterStack", "offersFilter")],
    categorySelect: ["🚆 Travel", within("offersFilterStack", "categorySelect")],

    addMembership: ["Connect membership", { membershipTypeKey: "engineers-union" }],
    membershipDetail: ["hello@fyris-akademiska-kor.example", { membershipTypeKey }],
    memberships: [
      "Singer in the choir",
      { membershipTypeKeys: [membershipTypeKey], headerText: "Memberships" },
    ],
    userMemberships: ["Friends of the spex"],
    membershipApplicationRejected: [
      "The choir is full",
      {
        membershipTypeKey,
        membershipName: "Singer",
        rejectReason: "The choir is full",
        membershipLogoUrl: null,
      },
    ],
    membershipInvite: [
      "View invite",
      async () => open("membershipInvite", await control.inviteMember(membershipTypeKey)),
    ],
    membershipPeriods: ["This term", choosePeriod],
    membershipApplicationForm: ["I can come to the rehearsals on Tuesdays", applyForMembership],
    membershipApplicationDetail: [
      "hello@fyris-robotik.example",
      () => open("membershipCheckoutStack", { membershipTypeKey: "robot-builder" }),
    ],
    membershipUnderReview: [
      "Your application is under review",
      async () => {
        // The second call names no stack: the action goes to the navigators that are mounted by
        // then, so the checkout has to be open first.
        await choosePeriod()
        await open("membershipUnderReview")
      },
    ],

    ticketScreen: ["Ticket 1 of 2", within("ticketStack", "ticketScreen", { activityKey })],
    qrModal: [
      "Close",
      async () => {
        await open("ticketStack", { screen: "ticketScreen", params: { activityKey } })
        // There are two tickets, and so maybe several codes on the page: the filter leaves out
        // hidden ones and `first` avoids Playwright's error for a locator that matches more than
        // one element.
        await visitor.page.getByLabel("QR code").filter({ visible: true }).first().click()
      },
    ],
    transferTicket: [
      "Email address",
      async () => {
        await open("ticketStack", { screen: "ticketScreen", params: { activityKey } })
        await press("Transfer ticket")
      },
    ],
    claimTicket: [/Email: tove@kivo.test/, { emailTicketTransferKey: "transfer-to-tove" }],
    ticketTypes: ["Early bird", () => open("ticketCheckoutStack", { activityKey })],
    requestedInfo: [
      "Which main course would you like?",
      async () => {
        await buyTickets()
        await press("Continue")
      },
    ],
    checkoutScreen: [
      "Reserve ticket",
      async () => {
        // Stops with "Reserve ticket" in view and doesn't press it; `reserveTicket` below goes
        // through the same steps and on from there.
        await open("ticketCheckoutStack", { activityKey })
        await addTicket("Entrance")
        await press("Continue")
      },
    ],
    ticketScanner: [
      "Start scanning",
      async () => open("ticketScanner", { activityKey, ...(await control.openScanSession(activityKey)) }),
    ],
    ticketScannerFaq: ["Kivo Scanner FAQ"],

    createPost: [
      "Post a message",
      { target: { key: activityKey, type: "activity", name: "Klubbkväll", image: null } },
    ],
    createComment: ["Comment on post", { postKey }],
    editPost: [/^Two of us want to build a map/, { postKey }],
    editComment: [
      "You are both hired 😄",
      from("activityPost", "editComment", { postKey, commentKey: `${postKey}-comment-3` }),
    ],
    reactions: ["Isak Ahlgren", { targetType: "post", targetKey: postKey, reaction: "all" }],
    imageGallery: ["Image 1 of 2", { images }],
    imageGalleryFullscreen: ["All images", { images, activeIndex: 0 }],

    profile: ["Fifth semester, third choir. Ask me about fermentation."],
    profileEditor: ["Fyrisvalla universitet", within("profileEditorStack", "profileEditor")],
    subjectAreaSelect: ["Technology", within("profileEditorStack", "subjectAreaSelect")],
    userDetail: ["Belongs to Juridik", { userKey: "user-otto" }],
    notifications: ["A new job is available: Summer on the turbines."],
    notificationDetail: [
      "Thank you for your votes! The new name of the study hall's coffee machine is Greta.",
      { notificationKey: "notification-system-message" },
    ],
    pushNotificationsOnboarding: ["You're missing out!"],
    surveyComment: ["How can we improve?", { userSurveyKey: "e2652035-3156-4ddd-89d5-e0f80da8d456" }],
    settingsMenu: ["Delete account", within("settingsStack", "settingsMenu")],
    aboutKivo: [/^Kivo is built for students/, within("settingsStack", "aboutKivo")],
    careerSettings: ["Auto confirm connection", within("settingsStack", "careerSettings")],
    generalSettings: ["Language", within("settingsStack", "generalSettings")],
    kivoPay: ["Visa ending in 4242", within("settingsStack", "kivoPay")],
    notificationSettings: ["Auto subscribe", within("settingsStack", "notificationSettings")],
    supportForm: ["ada@kivo.test", within("settingsStack", "supportForm")],

    studDash: ["Student portal"],
    webScreen: ["FAQ", { path: "/faq", headerText: "FAQ" }],
    termsAndConditions: ["Terms & Conditions"],
    departmentUserInfoScreen: ["Good to know before proceeding"],
    devScreen: ["Toggle feature flags"],
    blankCanvas: ["Du hittade den!"],
  }

  // The ticket type must be one that the given event sells, as "Entrance" is for the club night
  // and "Stalls" for the premiere. Waiting for "Complete purchase" makes sure that the reservation
  // is through before a caller presses anything else.
  const reserveTicket = async (activity: string, ticketType: string) => {
    await open("ticketCheckoutStack", { activityKey: activity })
    await addTicket(ticketType)
    await press("Continue")
    await press("Reserve ticket")
    await visitor.button("Complete purchase").waitFor()
  }
  const pressIn = (screen: string, button: string | RegExp) => pressOn("settingsStack", { screen }, button)

  /** What opens within a screen. */
  const details: Record<string, () => Promise<unknown>> = {
    "the jobs tab": within("bottomTabs", "careerStack", {
      screen: "careerExplorer",
      params: { screen: "jobsTab" },
    }),
    "the search": async () => {
      await open("bottomTabs", { screen: "calendarStack", params: { screen: "calendar" } })
      // The click puts the focus into the field, and the keyboard types into whatever has the
      // focus, so the order matters. Several search fields can be in the page at once; the last
      // visible one is taken.
      await visitor.page.getByPlaceholder("Search Kivo").filter({ visible: true }).last().click()
      await visitor.page.keyboard.type("club")
    },
    "the map of companies": async () => {
      // Three levels deep, of which `openScreen` awaits only the outermost, "careerStack". The
      // press on "Map" has to find its button on the companies tab.
      await open("bottomTabs", {
        screen: "careerStack",
        params: { screen: "careerExplorer", params: { screen: "companiesTab" } },
      })
      await press("Map")
    },
    "an event's menu": pressOn("activityDetail", { activityKey }, "Menu"),
    "an event's calendars": async () => {
      await open("activityDetail", { activityKey })
      await shown("link", "Add to calendar").click()
    },
    "a question to the organiser": pressOn("faq", { activityKey }, "Ask a question"),
    "a comment's menu": async () => {
      await open("departmentPost", { departmentKey, postKey: "name-the-car" })
      // The delay is the time between mouse down and mouse up: half a second makes it a long
      // press, which is what brings up the menu.
      await visitor.text("Blixten").click({ delay: 500 })
    },
    "the reactions to choose from": async () => {
      await open("activityPost", { postKey, activityKey: "hackathon" })
      await visitor.button("Thumbs up").click({ delay: 500 })
    },
    "a department's place": async () => {
      await open("departmentDetail", { departmentKey })
      await shown("link", /^Belongs to/).click()
    },
    "connecting with a company": pressOn("companyProfile", { companyKey: "pixelverket" }, "Connect"),
    "a choice of languages": async () => {
      await open("settingsStack", { screen: "generalSettings" })
      await visitor.select("Language").click()
    },
    "deleting the account": pressIn("settingsMenu", "Delete account"),
    "a support form with errors": pressIn("supportForm", "Send"),
    "a transfer with errors": async () => {
      // Nothing is typed before "Send", so the form shows its errors.
      await open("ticketStack", { screen: "ticketScreen", params: { activityKey } })
      await press("Transfer ticket")
      await press("Send")
    },
    "a choice of pictures": pressOn("profile", undefined, "Change picture"),
    "a failed load": async () => {
      // The route enters the navigation state whether or not the post can be loaded, so this
      // resolves although the key leads to no post. No text is awaited here.
      await open("companyPost", { companyKey, postKey: "unknown" })
    },
    "a payment": async () => {
      await reserveTicket(activityKey, "Entrance")
      await press(/^Payment method/)
    },
    "leaving the checkout": async () => {
      await reserveTicket("spex-premiere", "Stalls")
      await press("Back")
    },
  }
  // Turns the table into functions. For `faq` that means `open("faq", { activityKey: "club-night"
  // })` and then the wait for its question; a function as opening is called instead, and a missing
  // one opens the name with undefined params. The inner `shown` is the line's text and hides the
  // visitor's method of that name.
  const visits = Object.fromEntries(
    Object.entries(screens).map(([name, [shown, opening]]) => [
      name,
      async () => {
        await (typeof opening === "function" ? opening() : open(name, opening))
        await visitor.sight(shown).waitFor()
      },
    ]),
  )
  // Unlike the visits, the details end with their last step and wait for no text after it, so a
  // caller may have to let the page settle. Their names are phrases and can't replace a route's
  // entry.
  return { ...visits, ...details } as Record<string, () => Promise<unknown>>
}

/** What people see who haven't signed in, or as somebody else. Each visit begins in an empty browser. */
export const signedOutScreens = (visitor: Visitor, { control }: Backend) => {
  const { heading, press } = visitor
  const { chooseTalmu, fillInDetails, start, tickSubjectArea } = signUpSteps(visitor)
  const begin = async () => {
    // The storage is emptied before the app opens, because the app reads it as it starts and could
    // otherwise take over the session of an earlier visit.
    await visitor.page.context().setStorageState({ cookies: [], origins: [] })
    await visitor.open()
  }
  const openHere = (name: SignedOutName) => async () => {
    await begin()
    // The button shows that the app has rendered; dispatching before its navigation exists would
    // throw in `openScreen`.
    await visitor.button("Sign in").waitFor()
    await openScreen(visitor, name)
  }
  // Gives back a function to fit into the table, hence the second pair of brackets where another
  // visit calls it. It navigates nowhere itself: the screen is the one where that account lands.
  const signInAs = (email: string) => async () => {
    await begin()
    await visitor.signIn(email)
  }
  // Goes through the sign-up from its start and passes two steps with "Next". The wait for the
  // heading lets callers go on from the subjects without waiting themselves.
  const chooseSubjects = async () => {
    await begin()
    await start()
    await chooseTalmu()
    await press("Next")
    await press("Next")
    await heading("What are your subjects?").waitFor()
  }

  const screens: Record<SignedOutName, () => Promise<unknown>> = {
    // Only students without the career features have it.
    campusExplorer: async () => {
      await signInAs("freja@kivo.test")()
      await visitor.tab("Explore").click()
      await visitor.text("Studenterteatret").waitFor()
    },
    landingPage: begin,
    resetPassword: openHere("resetPassword"),
    resetPasswordPending: openHere("resetPasswordPending"),
    roleStudentOnboardingScreen: signInAs("nils@kivo.test"),
    signup: openHere("signup"),
    verifyAccount: openHere("verifyAccount"),
  }
  const details: Record<string, () => Promise<unknown>> = {
    "a sign-in with errors": async () => {
      // The first press leads from the landing page to the form, the second sends it with nothing
      // filled in.
      await begin()
      await press("Sign in")
      await press("Sign in")
    },
    "the choice of subjects": chooseSubjects,
    "the personal details": async () => {
      await chooseSubjects()
      await tickSubjectArea()
      await press("Next")
      await heading("Enter your personal details").waitFor()
      await fillInDetails("tove@student.talmu.example")
    },
    "the welcome": async () => {
      // The account is changed in the backend before she signs in, so that the app already finds
      // her verified. The change stays there until the backend is reset.
      await control.changeUser("uma@kivo.test", { verified: true })
      await signInAs("uma@kivo.test")()
      await heading("Welcome to Kivo").waitFor()
    },
  }
  return { ...screens, ...details }
}
