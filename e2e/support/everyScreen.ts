import { CompanyKey } from "../../app/theme/wellKnownKeys"
import type { AnyParamList, RouteName } from "../../app/utils/navigation/routes"
import type { controlOf } from "./Control"
import { checkoutSteps } from "./checkoutSteps"
import { signUpSteps } from "./signUpSteps"
import type { Visitor } from "./visitorOf"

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
type Visit<Name extends RouteName> = AnyParamList[Name] | (() => Promise<unknown>)
type Visits<Names extends RouteName> = { [Name in Names]: Visit<Name> }

const activityKey = "club-night"
const companyKey = "nordljus-energi"
const departmentKey = "formula-fyris"
const membershipTypeKey = "choir-singer"
const offerKey = "angan-coffee"
const postKey = "hackathon-team"

type Backend = { url: string; control: ReturnType<typeof controlOf> }

/** Fails where no navigator has the screen: the app itself stays where it is then. */
export const openScreen = async ({ page }: Visitor, name: string, params?: object) => {
  await page.evaluate(
    ({ name, params }) => window.kivo.navigation!.dispatch({ type: "NAVIGATE", payload: { name, params } }),
    { name, params },
  )
  const { screen = name } = { ...params } as { screen?: string }
  await page.waitForFunction(
    (route) => JSON.stringify(window.kivo.navigation!.getRootState()).includes(`"name":"${route}"`),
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
  const within = (stack: string, screen: string, params?: object) => () => open(stack, { screen, params })
  const inTab = (tab: string, screen: string) => within("bottomTabs", tab, { screen })
  const buyTickets = async () => {
    await open("activityDetail", { activityKey: "formal-dinner" })
    await press("Buy")
    await addTicket("Dinner")
  }
  const choosePeriod = () =>
    open("membershipCheckoutStack", { membershipTypeKey, initialScreen: "membershipPeriods" })
  const applyForMembership = async () => {
    await choosePeriod()
    await visitor.page.getByRole("checkbox", { name: /This term/ }).click()
    await press("Continue")
  }

  const screens: Visits<ScreenName> = {
    home: inTab("homeStack", "home"),
    calendar: inTab("calendarStack", "calendar"),
    membershipTypes: inTab("membershipStack", "membershipTypes"),
    careerExplorer: inTab("careerStack", "careerExplorer"),
    offersExplorer: inTab("offersStack", "offersExplorer"),

    activityDetail: { activityKey },
    activityPost: { postKey, activityKey: "hackathon" },
    activityPosts: { activityKey },
    faq: { activityKey },
    departmentActivities: { departmentKey },
    departmentDetail: { departmentKey },
    departmentExplorer: undefined,
    departmentFollowers: { departmentKey, departmentName: "Formula Fyris" },
    departmentOffers: { departmentKey, departmentName: "Formula Fyris", recordContext: "" },
    departmentPost: { departmentKey, postKey: "name-the-car" },
    departmentPosts: { departmentKey },
    departments: { departmentKeys: [departmentKey] },
    followingDepartments: undefined,
    zyrNode: { zyrNodeKey: "teknologkaren-fyris", isFullScreen: true },
    mapScreen: {
      headerText: "Map",
      locations: [{ coordinates: { latitude: 59.8, longitude: 17.6 }, label: "Here" }],
    },

    companies: { companyKeys: [companyKey] },
    companyLocations: { companyKey },
    companyOffers: { companyKey, companyName: "Nordljus Energi", recordContext: "" },
    companyPost: { companyKey, postKey: "nordljus-visit" },
    companyProfile: { companyKey },
    followingCompanies: undefined,
    funFact: { companyKey, funFact: "Every game hides a moose.", layout: null },
    jobs: { companyKey },
    jobScreen: { jobKey: "turbine-summer" },
    perks: { companyKey },
    careerOnboarding: undefined,
    careerFilter: within("careerFilterStack", "careerFilter"),
    areaSelect: within("careerFilterStack", "areaSelect"),
    industrySelect: within("careerFilterStack", "industrySelect"),
    perkSelect: within("careerFilterStack", "perkSelect"),

    offerDetail: { offerKey },
    offerCode: { offerKey: "talvenor-night-train" },
    offerLocations: { offerKey },
    offerSelect: { ownerKey: CompanyKey.Korvex, ownerType: "company" },
    consumeOfferFeedback: { offerKey },
    offersFilter: within("offersFilterStack", "offersFilter"),
    categorySelect: within("offersFilterStack", "categorySelect"),

    addMembership: { membershipTypeKey: "engineers-union" },
    membershipDetail: { membershipTypeKey },
    memberships: { membershipTypeKeys: [membershipTypeKey], headerText: "Memberships" },
    userMemberships: undefined,
    membershipApplicationRejected: {
      membershipTypeKey,
      membershipName: "Singer",
      rejectReason: "The choir is full",
      membershipLogoUrl: null,
    },
    membershipInvite: async () => open("membershipInvite", await control.inviteMember(membershipTypeKey)),
    membershipPeriods: choosePeriod,
    membershipApplicationForm: applyForMembership,
    membershipApplicationDetail: () =>
      open("membershipCheckoutStack", { membershipTypeKey: "robot-builder" }),
    membershipUnderReview: async () => {
      await choosePeriod()
      await open("membershipUnderReview")
    },

    ticketScreen: within("ticketStack", "ticketScreen", { activityKey }),
    qrModal: async () => {
      await open("ticketStack", { screen: "ticketScreen", params: { activityKey } })
      await visitor.page.getByLabel("QR code").filter({ visible: true }).first().click()
    },
    transferTicket: async () => {
      await open("ticketStack", { screen: "ticketScreen", params: { activityKey } })
      await press("Transfer ticket")
    },
    claimTicket: { emailTicketTransferKey: "unknown" },
    ticketTypes: () => open("ticketCheckoutStack", { activityKey }),
    requestedInfo: async () => {
      await buyTickets()
      await press("Continue")
    },
    checkoutScreen: async () => {
      await open("ticketCheckoutStack", { activityKey })
      await addTicket("Entrance")
      await press("Continue")
    },
    ticketScanner: async () =>
      open("ticketScanner", { activityKey, ...(await control.openScanSession(activityKey)) }),
    ticketScannerFaq: undefined,

    createPost: { target: { key: activityKey, type: "activity", name: "Klubbkväll", image: null } },
    createComment: { postKey },
    editPost: { postKey },
    editComment: { postKey, commentKey: `${postKey}-comment-3` },
    reactions: { targetType: "post", targetKey: postKey, reaction: "all" },
    imageGallery: { images },
    imageGalleryFullscreen: { images, activeIndex: 0 },

    profile: undefined,
    profileEditor: within("profileEditorStack", "profileEditor"),
    subjectAreaSelect: within("profileEditorStack", "subjectAreaSelect"),
    userDetail: { userKey: "user-otto" },
    notifications: undefined,
    notificationDetail: { notificationKey: "notification-system-message" },
    pushNotificationsOnboarding: undefined,
    surveyComment: { userSurveyKey: "e2652035-3156-4ddd-89d5-e0f80da8d456" },
    settingsMenu: within("settingsStack", "settingsMenu"),
    aboutKivo: within("settingsStack", "aboutKivo"),
    careerSettings: within("settingsStack", "careerSettings"),
    generalSettings: within("settingsStack", "generalSettings"),
    kivoPay: within("settingsStack", "kivoPay"),
    notificationSettings: within("settingsStack", "notificationSettings"),
    supportForm: within("settingsStack", "supportForm"),

    studDash: undefined,
    webScreen: { path: "/faq", headerText: "FAQ" },
    termsAndConditions: undefined,
    departmentUserInfoScreen: undefined,
    devScreen: undefined,
    blankCanvas: undefined,
  }

  const reserveTicket = async (activity: string, ticketType: string) => {
    await open("ticketCheckoutStack", { activityKey: activity })
    await addTicket(ticketType)
    await press("Continue")
    await press("Reserve ticket")
    await visitor.button("Complete purchase").waitFor()
  }
  const pressOn =
    (name: string, params: object | undefined, ...buttons: (string | RegExp)[]) =>
    async () => {
      await open(name, params)
      for (const button of buttons) await press(button)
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
      await visitor.page.getByPlaceholder("Search Kivo").filter({ visible: true }).last().click()
      await visitor.page.keyboard.type("club")
    },
    "the map of companies": async () => {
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
      await open("ticketStack", { screen: "ticketScreen", params: { activityKey } })
      await press("Transfer ticket")
      await press("Send")
    },
    "a choice of pictures": pressOn("profile", undefined, "Change picture"),
    "a failed load": async () => {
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
  const visits = Object.entries(screens).map(([name, visit]) => [
    name,
    typeof visit === "function" ? visit : () => open(name, visit),
  ])
  return { ...Object.fromEntries(visits), ...details } as Record<string, () => Promise<unknown>>
}

/** What people see who haven't signed in, or as somebody else. Each visit begins in an empty browser. */
export const signedOutScreens = (visitor: Visitor, { control }: Backend) => {
  const { heading, press } = visitor
  const { chooseTalmu, fillInDetails, start, tickSubjectArea } = signUpSteps(visitor)
  const begin = async () => {
    await visitor.page.context().setStorageState({ cookies: [], origins: [] })
    await visitor.open()
  }
  const openHere = (name: SignedOutName) => async () => {
    await begin()
    await visitor.button("Sign in").waitFor()
    await openScreen(visitor, name)
  }
  const signInAs = (email: string) => async () => {
    await begin()
    await visitor.signIn(email)
  }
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
      await control.changeUser("uma@kivo.test", { verified: true })
      await signInAs("uma@kivo.test")()
      await heading("Welcome to Kivo").waitFor()
    },
  }
  return { ...screens, ...details }
}
