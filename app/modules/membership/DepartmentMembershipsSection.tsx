/*
 * Loads a department's membership types and shows a short carousel of them under a heading with a
 * count of the active ones. Until the types are there, or if there are none, the section takes up
 * no space. The heading and the count cover the full list, while the carousel gets only its first
 * part and a closing card that leads to the rest.
 */
import { observer } from "mobx-react-lite"
import { AnimatedBox, Box, Status, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { useLateEntrance } from "@/components/transitions/useLateEntrance"
import { useDepartmentMemberships } from "@/hooks/data/DataHooksIndex"
import type { Department } from "@/models/ModelsIndex"
import { usePush } from "@/utils/navigation/usePush"
import { MembershipCarousel } from "./MembershipCarousel"
import { ViewAllMembershipsCard } from "./ViewAllMembershipsCard"

/**
 * With 5 types, 3 cards and the closing card are drawn. With exactly 3, the closing card is left
 * out.
 */
const MAX_CARDS = 3

type DepartmentMembershipsSectionProps = Omit<BoxProps, "children"> & { department: Department }

/** The memberships that a department offers. */
export const DepartmentMembershipsSection = observer(
  ({ department, ...rest }: DepartmentMembershipsSectionProps) => {
    const push = usePush()
    const { membershipTypes, loading } = useDepartmentMemberships(department.key)
    const count = membershipTypes.length
    const isMissing = loading || count === 0
    // Has to run before the early return, as hooks need the same order on each render. It also
    // learns here whether the section is still absent.
    const entering = useLateEntrance(!isMissing)
    if (isMissing) return null

    const activeCount = membershipTypes.filter(({ isActive }) => isActive).length
    // Passes the keys of the whole list, including the types already shown as cards.
    const viewAll = () => push("memberships", { membershipTypeKeys: membershipTypes.map(({ key }) => key) })

    return (
      <AnimatedBox entering={entering} gap="relatedContentMargin" {...rest}>
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          marginHorizontal="screenPadding"
        >
          <Text
            role="heading"
            tx="department-detail.memberships-section.title"
            txOptions={{ count }}
            variant="bodyMdBold"
          />
          <Status
            tx="add-membership-cta.connected-membership-quotient"
            txOptions={{ connectedMembershipCount: activeCount, totalMembershipCount: count }}
            variant={activeCount < count ? "information" : "success"}
            removeDot
          />
        </Box>
        <MembershipCarousel
          membershipTypes={membershipTypes.slice(0, MAX_CARDS)}
          ListFooterComponent={count > MAX_CARDS ? <ViewAllMembershipsCard onPress={viewAll} /> : undefined}
        />
      </AnimatedBox>
    )
  },
)
