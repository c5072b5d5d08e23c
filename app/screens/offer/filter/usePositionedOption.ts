/*
 * Builds the press handling of radio options. A press is recorded first; if the option needs a
 * position that isn't known, its selection is stopped, the user is asked, and the selection is
 * made up for once the answer is "granted". Other answers, except an open question, lead to a
 * dialog that points to the settings.
 */
import type { RadioPressEvent } from "@/components/radio/RadioOption"
import { openPermissionSettings } from "@/hooks/permission/openPermissionSettings"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { systemAlert } from "@/platform/systemAlert/systemAlert"
import { logger } from "@/utils/logger/LoggerIndex"

type Option = {
  /** What records call it. */
  target: string
  needsPosition: boolean
}

/** Has options record their presses, and holds back those that need the user's position until the app may know it. */
export const usePositionedOption = (group: "location-type" | "sort-type") => {
  const { userLocation } = useStores()

  return ({ target, needsPosition }: Option) => ({
    asksFirst: needsPosition && !userLocation.hasUserLocation,
    onPress: async ({ preventDefault, runDefault }: RadioPressEvent) => {
      // Read again at the press, since the position may have become known after asksFirst was
      // worked out.
      const isHeldBack = needsPosition && !userLocation.hasUserLocation
      void logger.record({
        element: "inpt_rdio",
        action: isHeldBack ? "tgln_c" : "tgln",
        target,
        context: "offr_fltr",
      })
      if (!isHeldBack) return

      // Has to precede the await: after it, the press would already have been dealt with.
      preventDefault()
      const answer = await userLocation.queryAccurateUserLocation()
      if (answer === "granted") return runDefault()
      // The question from an earlier press is still open.
      if (answer === "undetermined") return

      systemAlert(
        translate(`offers.filter.${group}.location-permission-dialog.title`),
        translate(`offers.filter.${group}.location-permission-dialog.message`),
        [
          { text: translate("button.cancel"), isCancel: true },
          {
            text: translate("button.go-to-settings"),
            isPreferred: true,
            onPress: () => void openPermissionSettings("location"),
          },
        ],
      )
    },
  })
}
