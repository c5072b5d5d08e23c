export {
  default as BottomSheet,
  BottomSheetBackdrop,
  BottomSheetFlatList,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetScrollView,
  BottomSheetView,
  useBottomSheet,
  useBottomSheetGestureHandlers,
} from "@gorhom/bottom-sheet"
export type { BottomSheetBackdropProps, BottomSheetModalProps, BottomSheetProps } from "@gorhom/bottom-sheet"
