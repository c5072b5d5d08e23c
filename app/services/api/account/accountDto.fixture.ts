import type { AccountDto } from "./accountMapper"

/** For tests: a student of a section, three levels below the root, whose school has career enabled. */
export const studentDto: AccountDto = {
  userKey: "ada",
  address: { address: "Storgatan 1", latitude: 59.86, longitude: 17.64 },
  bio: "Fifth semester, third choir.",
  createdAt: "2020-01-01T00:00:00.000Z",
  firstName: "Ada",
  lastName: "Lind",
  email: "ada@kivo.test",
  phone: "0700-000000",
  additionalEmails: null,
  loginMethods: [{ provider: "password", email: "ada@kivo.test" }],
  language: "en",
  profilePicture: null,
  sex: null,
  appSettings: { config: { shownTooltips: ["CALENDAR_TAB"], hasVisited: null } },
  workspaces: [
    {
      type: "student",
      foodPreferences: "vegan",
      orgNodeKey: "section",
      orgNodeBranch: [
        {
          orgNodeKey: "school",
          name: "School",
          type: "school",
          parentKey: "country",
          config: { careerEnabled: true, segmentation: "year" },
        },
        {
          orgNodeKey: "section",
          name: "Section",
          type: "section",
          parentKey: "school",
          config: { careerEnabled: false, segmentationType: "semester" },
        },
        { orgNodeKey: "country", name: "Country", type: "country" },
      ],
      semester: "3",
      studyLevel: "bachelor_of_science",
      subjectAreaKeys: ["maths"],
      verifiedStudentUntil: "2999-01-01T00:00:00.000Z",
    },
  ],
}
