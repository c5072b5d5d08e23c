/*
 * Shows departments as cards in a horizontal carousel, inside a titled frame whose button leads to
 * the explorer. The frame's height depends on the list and its loading status together, so that
 * the feed keeps room for cards still to come.
 */
import { observer } from "mobx-react-lite"
import { useNavigation } from "@react-navigation/native"
import { ActionButton, Carousel } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { translate } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"
import type { Department } from "@/models/ModelsIndex"
import { FeedModuleFrame } from "@/modules/feed-module/FeedModuleFrame"
import { spacing } from "@/theme/ThemeIndex"
import { DepartmentFeedModuleCard } from "./DepartmentFeedModuleCard"
import { DEPARTMENT_FEED_MODULE_HEIGHT, DEPARTMENT_FEED_MODULE_PADDING_VERTICAL } from "./feedModuleLayout"

/**
 * Lets the content fill the row when there are few cards. The padding is inside the scrolled
 * content, so cards can pass beneath the screen's edges.
 */
const content = { flexGrow: 1, paddingHorizontal: spacing.screenPadding }

type DepartmentFeedModuleProps = Omit<BoxProps, "children"> & {
  departments: readonly Department[]
  /**
   * If left out, an empty list is never taken as final and the full height stays reserved.
   */
  status?: OperationStatus
}

/** A row of departments to follow, with a way to more of them. */
export const DepartmentFeedModule = observer(
  ({ departments, status, ...rest }: DepartmentFeedModuleProps) => {
    const navigation = useNavigation()
    // No departments while loading keeps the minimum height, so what follows doesn't jump when the
    // cards arrive. No departments once done gives the room up.
    const isEmpty = departments.length === 0 && status === "done"
    return (
      <FeedModuleFrame
        titleTx="list-module.department-carousel.title"
        button={
          <ActionButton
            icon="arrow-right-circle"
            aria-label={translate("list-module.department-carousel.title")}
            onPress={() => navigation.navigate("departmentExplorer", { screen: "forYou" })}
          />
        }
        minHeight={isEmpty ? undefined : DEPARTMENT_FEED_MODULE_HEIGHT}
        paddingVertical={DEPARTMENT_FEED_MODULE_PADDING_VERTICAL}
        {...rest}
      >
        <Carousel
          data={departments}
          renderItem={({ item, index }) => (
            <DepartmentFeedModuleCard
              department={item}
              marginLeft={index > 0 ? "relatedContentMargin" : undefined}
            />
          )}
          contentContainerStyle={content}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={null}
        />
      </FeedModuleFrame>
    )
  },
)
