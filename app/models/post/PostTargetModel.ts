import { type Instance, types } from "mobx-state-tree"

import { ImageSourceModel } from "../value/ImageSourceModel"

const PostTargetTypeModel = types.enumeration("PostType", ["activity", "department", "company"])

const pages = { activity: "activityPost", company: "companyPost", department: "departmentPost" } as const

/** What a post is about. Its key is no identifier, so that many posts may hold the same one. */
export const PostTargetModel = types
  .model("PostTarget", {
    key: types.string,
    image: types.maybeNull(ImageSourceModel),
    name: types.string,
    type: PostTargetTypeModel,
  })
  .views((self) => ({
    /** The route that shows the post. */
    get associatedPage() {
      return pages[self.type]
    },
  }))

export interface PostTarget extends Instance<typeof PostTargetModel> {}
