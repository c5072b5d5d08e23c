/*
 * Shows a department's logo and name as one pressable row that opens the department.
 */
import { observer } from "mobx-react-lite"
import { Avatar, Pressable, Text } from "@/components/ComponentsIndex"
import type { PressableProps } from "@/components/pressable/Pressable"
import type { Department } from "@/models/ModelsIndex"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"

type MembershipDepartmentProps = Omit<PressableProps, "children"> & { department: Department }

/** Who offers the membership. */
export const MembershipDepartment = observer(({ department, ...rest }: MembershipDepartmentProps) => {
  const push = usePush()
  // The logo is optional. Without one, the avatar gets no source and relies on the fallback.
  const { key, name, logo, avatarFallback } = department
  // The remaining props come last, so a caller's onPress replaces the navigation. The name may
  // shrink, which keeps a long one inside the row beside the logo.
  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      gap="relatedContentMarginLg"
      hitSlop={6}
      onPress={() => push("departmentDetail", { departmentKey: key })}
      {...rest}
    >
      <Avatar source={logo?.get("sm")} fallback={avatarFallback} size={SMALL_LOGO_DIAMETER} />
      <Text text={name} variant="bodyMd" flexShrink={1} />
    </Pressable>
  )
})
