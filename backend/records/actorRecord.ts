/*
 * Resolves an actor, which is just a type and a key, into the user, department or company it
 * stands for. Organisations are looked up with an assertion, so their keys must exist, while a
 * missing user is tolerated.
 */
import type { State } from "../createState"
import { people } from "../data/people"
import type { Actor } from "../posts/Actor"
import { slimCompany } from "./companyRecord"
import { slimDepartment } from "./departmentRecord"

/**
 * Accounts come before the fixed people, so an account wins if both hold the same key.
 */
export const personByKey = (state: State, key: string) =>
  [...state.accounts, ...people].find(({ userKey }) => userKey === key)

/**
 * Copies four fields by name, which keeps the rest of an account, such as its settings, out of
 * records about other users.
 */
const userOf = (state: State, key: string) => {
  const person = personByKey(state, key)
  if (!person) return null
  const { userKey, firstName, lastName, profilePicture } = person
  return { userKey, firstName, lastName, profilePicture }
}

export const organisationRecord = (state: State, type: "department" | "company", key: string) =>
  type === "department"
    ? {
        type,
        department: slimDepartment(state.departments.find(({ departmentKey }) => departmentKey === key)!),
      }
    : { type, company: slimCompany(state.companies.find(({ companyKey }) => companyKey === key)!) }

/** A user who has deleted their account is null. */
export const actorRecord = (state: State, { type, key }: Actor) =>
  type === "user" ? { type, user: userOf(state, key) } : organisationRecord(state, type, key)

/**
 * Tests a key without building a record, so it gives false for an unknown department or company
 * where actorRecord would throw.
 */
export const isKnownActor = (state: State, { type, key }: Actor) => {
  if (type === "user") return personByKey(state, key) !== undefined
  if (type === "department") return state.departments.some(({ departmentKey }) => departmentKey === key)
  return state.companies.some(({ companyKey }) => companyKey === key)
}
