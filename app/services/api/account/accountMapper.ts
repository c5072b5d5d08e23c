/*
 * Turns the server's account into the shape that the app works with. The mapper hands the address,
 * contact details, picture and workspaces to mappers of their own, and settles here what a missing
 * setting means.
 */
import type { Language } from "@/i18n/I18nIndex"

import { listMapper } from "../listMapper"
import { type ContactDetailsDto, contactDetailsMapper } from "../value/contactDetailsMapper"
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"
import { type AddressDto, addressMapper } from "./addressMapper"
import { type WorkspaceDto, workspaceMapper } from "./workspaceMapper"

type LoginMethodDto = { provider: "google" | "apple" | "password"; email: string }

export type AccountDto = ContactDetailsDto & {
  userKey: string
  address: AddressDto
  bio: string | null
  createdAt: string | number
  firstName: string
  lastName: string
  email: string
  additionalEmails: string[] | null
  loginMethods: LoginMethodDto[] | null
  language: Language
  profilePicture: ImageDto | null
  sex: "male" | "female" | "other" | null
  /**
   * May be missing, null or partly filled; the mapper then falls back to an empty config and to
   * false for both switches.
   */
  appSettings?: {
    config?: Record<string, unknown>
    enableAutoSubscribeToPost?: boolean
    enableAutoConfirmConnectCompany?: boolean
  } | null
  workspaces: WorkspaceDto[]
}

/**
 * Names its two fields, so anything more that the server sends with a login method is dropped.
 */
const loginMethodMapper = ({ provider, email }: LoginMethodDto) => ({ provider, email })

/**
 * The creation date may come as text or as a number and leaves as milliseconds:
 * "2020-01-01T00:00:00.000Z" becomes 1577836800000. Null login methods stay null, distinct from an
 * empty list.
 */
export const accountMapper = ({ appSettings, ...dto }: AccountDto) => ({
  uid: dto.userKey,
  address: addressMapper(dto.address),
  bio: dto.bio,
  config: appSettings?.config ?? {},
  contactDetails: contactDetailsMapper(dto, "usr"),
  createdAt: new Date(dto.createdAt).getTime(),
  email: dto.email,
  additionalEmails: dto.additionalEmails,
  loginMethods: dto.loginMethods ? listMapper(loginMethodMapper, dto.loginMethods) : null,
  enableAutoConfirmConnectCompany: Boolean(appSettings?.enableAutoConfirmConnectCompany),
  enableAutoSubscribeToPost: Boolean(appSettings?.enableAutoSubscribeToPost),
  firstName: dto.firstName,
  language: dto.language,
  lastName: dto.lastName,
  profilePicture: imageSourceMapper(dto.profilePicture),
  sex: dto.sex,
  workspaces: listMapper(workspaceMapper, dto.workspaces),
})
