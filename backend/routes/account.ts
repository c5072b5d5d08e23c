/*
 * Serves the routes to read, change, create and delete an account, and to add a student workspace
 * to one. A user is held as two entries, an account and an identity user, tied together by one
 * key, so sign-up and deletion must handle both. Bodies are described by schemas, and what those
 * can't express, such as whether a node exists, is checked in the handlers before anything is
 * written.
 */
import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import { type FileType, fileTypes } from "../../app/services/api/file/fileTypes"
import type { Account, AccountConfig, StudentWorkspace } from "../data/accounts"
import { newAccount } from "../data/accounts"
import type { Language } from "../data/Language"
import { orgNodeByKey } from "../data/orgNodes"
import { subjectAreaKeys } from "../data/subjectAreas"
import { newIdentityUser, userByEmail } from "../identity/IdentityUser"
import { accountRecord } from "../records/accountRecord"
import { signedInAccount } from "../server/access"
import { ApiError, handledError } from "../server/ApiError"
import { isEmail } from "../server/isEmail"
import { anyText, flag, list, object, oneOf, orNull, partial, text, wholeNumber } from "../server/schemas"
import { uploadedImage } from "../uploads/Upload"

const language = oneOf("en", "sv")
/**
 * Shared by the schemas for sign-up, for changes and for adding the student role, so a limit
 * changed here applies to all three. At most four subject areas are accepted.
 */
const studies = {
  semester: wholeNumber(1, 12),
  studyLevel: oneOf("associate_degree", "bachelor", "master", "phd"),
  orgNodeKey: text,
  subjectAreaKeys: { ...list(text), maxItems: 4 },
}
const picture = object({ base64: text, fileName: anyText, fileType: oneOf(...fileTypes) })

type Studies = Pick<StudentWorkspace, "semester" | "studyLevel" | "orgNodeKey" | "subjectAreaKeys">
type NewUser = Studies & {
  email: string
  password: string
  firstName: string
  lastName: string
  language: Language
}
type Picture = { base64: string; fileName: string; fileType: FileType }
/**
 * For fields that allow null, null clears the value, while leaving the field out keeps it.
 */
type Changes = Partial<Studies> &
  Partial<Pick<Account, "firstName" | "lastName" | "bio" | "language">> & {
    enableAutoSubscribeToPost?: boolean
    enableAutoConfirmConnectCompany?: boolean
    foodPreferences?: string | null
    fcmToken?: string
    profilePicture?: Picture | null
  }

/**
 * Fields left out pass: an undefined orgNodeKey is skipped and missing subject areas default to an
 * empty list, which satisfies the check. The keys are renamed because subjectAreaKeys is here the
 * imported set of known ones.
 */
const checkStudies = ({ orgNodeKey, subjectAreaKeys: keys = [] }: Partial<Studies>) => {
  if (orgNodeKey !== undefined && !orgNodeByKey(orgNodeKey)) throw new ApiError(400, "Unknown orgNodeKey")
  if (!keys.every((key) => subjectAreaKeys.has(key))) throw new ApiError(400, "Unknown subject area")
}

const newWorkspace = ({
  semester,
  studyLevel,
  orgNodeKey,
  subjectAreaKeys: keys,
}: Studies): StudentWorkspace => ({
  type: "student",
  foodPreferences: null,
  verifiedStudentUntil: null,
  semester,
  studyLevel,
  orgNodeKey,
  subjectAreaKeys: keys,
})

/**
 * Drops undefined values but keeps null, false and empty strings. Without it, Object.assign would
 * overwrite stored values with undefined for each field the request left out.
 */
const given = <Values extends object>(values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined)) as Partial<Values>

export const accountRoutes = async (app: FastifyInstance) => {
  const { state } = app

  // Keeps the decoded bytes in the state under a fresh key and returns the image record that
  // refers to them. The file name sent along isn't stored.
  const storePicture = (userKey: string, { base64, fileType }: Picture) => {
    const uploadKey = randomUUID()
    state.uploads.set(uploadKey, {
      userKey,
      mimeType: fileType,
      headers: { "content-type": fileType },
      bytes: Buffer.from(base64, "base64"),
    })
    return uploadedImage(uploadKey)
  }

  app.get("/v4/account", async (request) => accountRecord(state, signedInAccount(request)))

  app.patch<{ Body: Changes }>(
    "/v5/account",
    {
      schema: {
        body: partial({
          ...studies,
          language,
          firstName: text,
          lastName: text,
          bio: orNull(anyText),
          enableAutoSubscribeToPost: flag,
          enableAutoConfirmConnectCompany: flag,
          foodPreferences: orNull(anyText),
          fcmToken: text,
          profilePicture: orNull(picture),
        }),
      },
    },
    async (request) => {
      const account = signedInAccount(request)
      const { body } = request
      // Runs before the first assignment, so a request with an unknown node or subject area leaves
      // the account as it was.
      checkStudies(body)

      const studentChanges = given({
        semester: body.semester,
        studyLevel: body.studyLevel,
        orgNodeKey: body.orgNodeKey,
        subjectAreaKeys: body.subjectAreaKeys,
        foodPreferences: body.foodPreferences,
      })
      // These fields belong to the student workspace, not to the account. An account without one
      // ignores them and still takes the other changes.
      const workspace = account.workspaces.find(({ type }) => type === "student")
      if (workspace) Object.assign(workspace, studentChanges)

      const { firstName, lastName, bio, enableAutoSubscribeToPost, enableAutoConfirmConnectCompany } = body
      // Changes the stored account in place, so later requests see the new values without anything
      // being put back into the state.
      Object.assign(account, given({ firstName, lastName, bio, language: body.language }))
      Object.assign(
        account.appSettings,
        given({ enableAutoSubscribeToPost, enableAutoConfirmConnectCompany }),
      )
      // Three cases: undefined keeps the picture, null removes it, and a new picture is stored and
      // replaces it. The && passes null straight through without calling storePicture.
      if (body.profilePicture !== undefined) {
        account.profilePicture = body.profilePicture && storePicture(account.userKey, body.profilePicture)
      }
      // Keyed by token, so one account can have several, and a token that another account sends
      // later moves to that account.
      if (body.fcmToken) state.pushTokens.set(body.fcmToken, account.userKey)
      return { profilePicture: account.profilePicture }
    },
  )

  app.put<{ Body: { config: AccountConfig } }>(
    "/v3/users/config",
    { schema: { body: object({ config: { type: "object" } }) } },
    async (request) => {
      // Replaces the whole config instead of merging, so the client has to send all of it each
      // time.
      signedInAccount(request).appSettings.config = request.body.config
      return {}
    },
  )

  // Open to callers who aren't signed in, as they have no account yet. All checks come before the
  // two pushes, so a refused sign-up leaves neither an identity user nor an account behind.
  app.post<{ Body: NewUser }>(
    "/v3/users",
    {
      config: { access: "open" },
      schema: {
        body: object({
          ...studies,
          language,
          email: anyText,
          password: text,
          firstName: text,
          lastName: text,
        }),
      },
    },
    async ({ body }) => {
      const { password, firstName, lastName } = body
      // The trimmed, lower-case form is the one checked, compared and stored, so a stray space or
      // capital doesn't make a second user.
      const email = body.email.trim().toLowerCase()
      if (!isEmail(email)) throw handledError(1, "The email address is not valid")
      if (userByEmail(state.identityUsers, email)) throw handledError(0, "The email address is in use")
      // A password of seven characters is refused and one of eight is accepted.
      if (password.length < 8) throw new ApiError(400, "auth/weak-password")
      checkStudies(body)

      // The same key becomes the uid of the identity user and the userKey of the account. Deletion
      // relies on this match to find both.
      const userKey = randomUUID()
      const workspaces = [newWorkspace(body)]
      state.identityUsers.push(newIdentityUser({ uid: userKey, email, password }))
      state.accounts.push(
        newAccount({ userKey, email, firstName, lastName, language: body.language, workspaces }),
      )
      return { userKey }
    },
  )

  app.post<{ Body: Studies }>(
    "/v3/users/user/user-student-app-data",
    { schema: { body: object(studies) } },
    async (request) => {
      const account = signedInAccount(request)
      // Keeps an account to one student workspace, which matters because changes are applied to
      // the first one found.
      if (account.workspaces.some(({ type }) => type === "student")) {
        throw new ApiError(400, "The account has the student role already")
      }
      checkStudies(request.body)
      account.workspaces.push(newWorkspace(request.body))
      return {}
    },
  )

  app.delete("/v3/users/user", async (request) => {
    const account = signedInAccount(request)
    // indexOf compares by identity, so this needs signedInAccount to return the stored object
    // itself. For a copy it would give -1, and splice would then remove the last account.
    state.accounts.splice(state.accounts.indexOf(account), 1)
    // Assigns a new array, so code that held on to the old one would still see the deleted user;
    // read it from the state each time.
    state.identityUsers = state.identityUsers.filter(({ uid }) => uid !== account.userKey)
    return {}
  })
}
