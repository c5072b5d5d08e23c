/*
 * Connects the held menu to the bottom sheet that shows it. The hook decides when the sheet is
 * presented and dismissed, the sheet's events go back into the hook, and the items get its close
 * function through the context.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context"
import type { MenuConfiguration } from "@/components/menu/MenuConfiguration"
import { SheetBackdrop } from "@/components/sheet/SheetBackdrop"
import { SheetModal } from "@/components/sheet/SheetModal"
import { BottomSheetView } from "@/platform/bottomSheet/bottomSheet"
import { Menu } from "./Menu"
import { MenuSheetProvider } from "./useCloseMenu"
import { useMenuSheet } from "./useMenuSheet"

type MenuSheetProps = {
  configuration: MenuConfiguration | undefined
  onClosed: (closed: MenuConfiguration) => void
}

export const MenuSheet = ({ configuration, onClosed }: MenuSheetProps) => {
  const { bottom } = useSafeAreaInsets()
  // What is drawn is shown, not configuration: a menu that has been cleared or replaced stays
  // visible until its sheet has slid away.
  const { sheetRef, shown, close, ...sheetEvents } = useMenuSheet(configuration, onClosed)
  return (
    <SheetModal
      ref={sheetRef}
      backdropComponent={SheetBackdrop}
      enableDynamicSizing
      enablePanDownToClose
      accessible={false}
      {...sheetEvents}
    >
      <BottomSheetView style={{ paddingBottom: bottom }}>
        <MenuSheetProvider value={close}>{shown && <Menu {...shown} />}</MenuSheetProvider>
      </BottomSheetView>
    </SheetModal>
  )
}
