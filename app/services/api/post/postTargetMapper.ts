/*
 * Brings the three kinds of post target into one shape with key, image, name and type, so that a
 * reader of posts needn't know where each kind keeps them.
 */
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"

/** What a post is about. */
export type PostTargetDto =
  | { type: "activity"; activity: { activityKey: string; title: string } }
  | { type: "company"; company: { companyKey: string; name: string; logo?: ImageDto | null } }
  | { type: "department"; department: { departmentKey: string; name: string; logo?: ImageDto | null } }

export const postTargetMapper = (dto: PostTargetDto) => {
  switch (dto.type) {
    case "activity":
      // An activity comes without a logo, and its title serves as the name.
      return { key: dto.activity.activityKey, image: null, name: dto.activity.title, type: dto.type }
    case "company": {
      const { companyKey, logo, name } = dto.company
      return { key: companyKey, image: imageSourceMapper(logo), name, type: dto.type }
    }
    case "department": {
      const { departmentKey, logo, name } = dto.department
      return { key: departmentKey, image: imageSourceMapper(logo), name, type: dto.type }
    }
    default:
      // The types rule this out, but the server may send a type that they don't know. In a list,
      // throwing costs only that post.
      throw new Error(`Unknown target type "${(dto as { type: unknown }).type}" of a post`)
  }
}
