/*
 * Goes through the sign-up page by page, up to the verification of the address, and through the
 * shorter way for accounts that only lack the student role. The steps come from signUpSteps, bound
 * to the shared app, and follow the order in which the form asks. The tests then compare the
 * requests on the server with the answers given, and check that refused or cancelled attempts
 * leave nothing wrong behind.
 */
import { useApp } from "./support/app"
import { signUpSteps } from "./support/signUpSteps"

const app = useApp()
const { alert, button, heading, press, select, tabs } = app
const { choose, chooseTalmu, fillInDetails, returnToTab, start, tickSubjectArea } = signUpSteps(app)

const USERS = "/student-app/v3/users"
const ACCOUNT = "/student-app/v3/users/user"
const STUDENT_ROLE = "/student-app/v3/users/user/user-student-app-data"

const startSignUp = async () => {
  await app.open()
  await start()
}
/**
 * Takes the short way, as somebody who isn't a student gets no questions about semester or
 * subjects. It ends on the verification page, with the user already created.
 */
const signUpOutsideStudies = async () => {
  await startSignUp()
  await choose("Select country", "Norway")
  await choose("Select school", "Not a student")
  await press("Next")
  await fillInDetails("tove@kivo.test")
  await press("Sign up")
  await heading("Verify your account").waitFor()
}
it("takes a student in with one user, who is let in on coming back from the mail", async () => {
  await startSignUp()
  await chooseTalmu()
  await press("Next")
  await choose("Semester", "3")
  await press("Next")
  // Pressed with no subject area ticked, so the page has to stay and say why.
  await press("Next")
  await alert("At least one required").waitFor()
  await tickSubjectArea()
  await press("Next")

  // The browser's back button goes back a page, and keeps the answers.
  await heading("Enter your personal details").waitFor()
  await app.page.goBack()
  await heading("What are your subjects?").waitFor()
  await press("Next")
  await fillInDetails("Tove@student.talmu.example")
  // The delay keeps the request under way during the second click, which must not create another
  // user.
  await app.control.replyWith({ method: "POST", path: USERS, delayMs: 500 })
  await button("Sign up").dblclick()
  await heading("Verify your account").waitFor()

  const users = await app.control.requests(USERS)
  // Compares the whole list, so both a second request and an extra property would fail. The
  // address was typed with a capital and is sent in small letters, and the chosen "3" arrives as a
  // number.
  expect(users.map(({ body }) => body)).toEqual([
    {
      email: "tove@student.talmu.example",
      firstName: "Tove",
      lastName: "Ek",
      language: "en",
      password: "correct horse",
      semester: 3,
      studyLevel: "bachelor",
      orgNodeKey: "talmu-studentkar--nationalekonomi",
      subjectAreaKeys: ["history"],
    },
  ])
  expect(users[0]?.headers.authorization).toBeUndefined()
  const traces = await app.page.evaluate(() =>
    JSON.stringify([{ ...localStorage }, window.kivo.breadcrumbs, window.kivo.crashReports]),
  )
  // Proves that the sign-up was logged at all; without it, the missing password could just mean an
  // empty log.
  expect(traces).toContain("Create new user")
  expect(traces).not.toContain("correct horse")

  // The first return comes before the link was opened and must not let the student in.
  await returnToTab()
  await alert("Your email has not been verified").waitFor()
  const mails = await app.control.mails()
  expect(mails).toMatchObject([{ to: "tove@student.talmu.example" }])
  // Stands for the click on the link in the mail. The app isn't told, and has to ask the server
  // when the student returns.
  await fetch(mails[0]!.link)
  await returnToTab()
  await tabs().waitFor()
})

it("leads to what is wrong in the form, and tells why the server refused", async () => {
  await startSignUp()
  await choose("Select country", "Norway")
  await choose("Select school", "Not a student")
  await press("Next")
  await fillInDetails("ada@kivo.test")
  await press("Sign up")
  await alert("An account with this email address already exists").waitFor()

  // Who turns out to be a student has no subject area left from before.
  await press("Back")
  await press("Back")
  await chooseTalmu()
  await press("Next")
  await press("Next")
  // None is ticked: what the page holds doesn't come from the answers given before as somebody
  // outside the studies.
  await app.text(/0 \/ 4/).waitFor()
  await tickSubjectArea()
  await press("Next")
  await press("Next")
  await press("Sign up")
  await heading("Enter your personal details").waitFor()
  // Counting starts at 0, so this waits for the second place that shows the message.
  await app.page.getByText("You have to specify the email address").nth(1).waitFor()
  // Only the attempt that the server refused has reached it. The last press was stopped by the
  // form.
  expect(await app.control.requests(USERS)).toHaveLength(1)
})

it("cancels a sign-up only once the account is gone, and leaves nothing of it", async () => {
  await signUpOutsideStudies()
  await press("Cancel sign up")
  // While the account can't be deleted, the page and its sheet have to stay, so that the same
  // button can be pressed again.
  await app.control.replyWith({ method: "DELETE", path: ACCOUNT, status: 400 })
  await press("Yup, cancel sign up")
  await alert("Something went wrong").waitFor()
  await heading("Verify your account").waitFor()

  await press("Yup, cancel sign up")
  await button("Sign in").waitFor()
  await press("Sign up")
  await heading("Where do you study?").waitFor()
  // The country chosen for the cancelled sign-up must not be filled in for the next one.
  expect(await select("Select country").getByText("Norway").count()).toBe(0)
  await app.page.reload()
  await heading("Where do you study?").waitFor()
})

it("names the address that waits for its verification, also to those who go back to correct it", async () => {
  await signUpOutsideStudies()
  await app.text(/tove@kivo\.test/).waitFor()
  await app.page.goBack()
  await button("Back").click()
  await app.page.getByRole("textbox", { name: /email address/i }).fill("tova@kivo.test")
  await button("Next").click()
  await button("Sign up").click()
  // The user exists under the first address, so a corrected one doesn't start another sign-up but
  // names the address that still waits.
  await app.text(/^You have already signed up with tove@kivo\.test/).waitFor()

  // The back button closes the sheet first.
  await button("Cancel sign up").click()
  // A trial click does all the checks of a real one, such as standing still and not being covered,
  // but doesn't press.
  await button("Yup, cancel sign up").click({ trial: true }) // once it has slid in
  await app.page.goBack()
  await button("Yup, cancel sign up").waitFor({ state: "detached" })
  // The page under the sheet has to be there still, and nothing may cover its button.
  await button("Complete signup").click({ trial: true })
})

it("gives an account from elsewhere the student role, in study years where these are counted", async () => {
  await app.open()
  await app.signIn("nils@kivo.test")
  await press("Add info")
  await choose("Select country", "Denmark")
  await choose("Select school", "Fjordby Handelshøjskole")
  await choose("Select student union", "Fjordby Studenterråd")
  await press("Next")
  await choose("Study year", "3")
  await press("Next")
  await tickSubjectArea()

  await app.control.replyWith({ method: "POST", path: STUDENT_ROLE, status: 500 })
  await press("Submit")
  await alert("Something went wrong").waitFor()
  await press("Submit")
  await tabs().waitFor()
  const requests = await app.control.requests(STUDENT_ROLE)
  // One request failed and one went through, both with the answers given once.
  expect(requests).toHaveLength(2)
  // The third study year is sent as semester 5: with two semesters to a year, two full years make
  // 4, and the third begins with the next.
  expect(requests[1]?.body).toEqual({
    semester: 5,
    studyLevel: "bachelor",
    orgNodeKey: "fjordby-studenterrad",
    subjectAreaKeys: ["history"],
  })
})
