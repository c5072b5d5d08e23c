import { partialPostMapper, type PostDto } from "./partialPostMapper"

/** A post that was read by itself, or has just been written. */
export const postMapper = (dto: PostDto) => ({ ...partialPostMapper(dto), subscribed: dto.isSubscribed })
