import { type Instance, types } from "mobx-state-tree"

import { logger, type RecordContextValue } from "@/utils/logger/LoggerIndex"

import { withAccount } from "../helpers/withAccount"
import { ImageSourceModel } from "../value/ImageSourceModel"

/** A banner in the home feed, until the student dismisses it. */
export const AnnouncementModel = types
  .model("Announcement", {
    key: types.string,
    bannerImage: ImageSourceModel,
    /** What a press on the banner opens. */
    link: types.string,
  })
  .extend(withAccount)
  .views((self) => ({
    get shouldHide(): boolean {
      return self.account?.config.dismissedAnnouncements.includes(self.key) ?? false
    },
  }))
  .actions((self) => ({
    /** Also on the student's other devices. Tells whether the server took it. */
    dismiss(context: RecordContextValue) {
      const { key, account } = self
      const saving = account?.dimissAnnouncement(key)
      void logger.record({
        element: "btn_dis",
        action: "tglf",
        target: "ancmnt",
        context,
        entities: { announcementKey: key },
      })
      return saving
    },
  }))

export interface Announcement extends Instance<typeof AnnouncementModel> {}
