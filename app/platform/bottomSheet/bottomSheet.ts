export {
  BottomSheetBackdrop,
  BottomSheetFlatList,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetScrollView,
  BottomSheetView,
} from "@gorhom/bottom-sheet"
export type { BottomSheetBackdropProps, BottomSheetModalProps } from "@gorhom/bottom-sheet"
