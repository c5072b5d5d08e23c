import { Text } from "react-native"

const PlaceholderScreen = ({ name }: { name: string }) => <Text>{name}</Text>

export default PlaceholderScreen
