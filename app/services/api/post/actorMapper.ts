/*
 * Brings users, departments and companies into one common shape with a key, an image and a name,
 * so that callers needn't tell them apart. Departments and companies share a helper, while users
 * have their name put together from two parts.
 */
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"
import { requiredText } from "../requiredText"

type UserActorDto = {
  userKey: string
  firstName: string
  lastName: string
  profilePicture?: ImageDto | null
}
type DepartmentActorDto = { departmentKey: string; name: string; logo?: ImageDto | null }
type CompanyActorDto = { companyKey: string; name: string; logo?: ImageDto | null }

/** Who wrote something, or reacted to it. The user is missing once the account has been deleted. */
export type ActorDto =
  | { type: "user"; user?: UserActorDto | null }
  | { type: "department"; department: DepartmentActorDto }
  | { type: "company"; company: CompanyActorDto }

/** Gives nothing for a deleted user. */
export const actorMapper = (dto: ActorDto) => {
  switch (dto.type) {
    case "user": {
      // Callers have to cope with null, since a post or reaction can outlive its author's account.
      if (!dto.user) return null
      const { userKey, firstName, lastName, profilePicture } = dto.user
      return {
        key: requiredText(userKey, "userKey"),
        image: imageSourceMapper(profilePicture),
        isAdmin: false,
        name: `${firstName} ${lastName}`,
        type: dto.type,
      }
    }
    case "department":
      return organisationMapper(dto.type, dto.department.departmentKey, dto.department)
    case "company":
      return organisationMapper(dto.type, dto.company.companyKey, dto.company)
    // The type leaves nothing for this case, but a server may send a kind that the app doesn't
    // know.
    default:
      return null
  }
}

/**
 * The generic keeps `type` as the exact literal instead of widening it to both kinds. A missing
 * key or name throws.
 */
const organisationMapper = <Type extends "department" | "company">(
  type: Type,
  key: string,
  { name, logo }: { name: string; logo?: ImageDto | null },
) => ({
  key: requiredText(key, "key"),
  image: imageSourceMapper(logo),
  isAdmin: false,
  name: requiredText(name, "name"),
  type,
})
