import AsyncStorage from "@react-native-async-storage/async-storage"

/** The JSON value under a key; null when there is none. Fails when the stored text can't be read. */
export const load = async (key: string): Promise<unknown> => {
  const text = await AsyncStorage.getItem(key)
  return text === null ? null : JSON.parse(text)
}

/** Resolves once the value is written. */
export const save = (key: string, value: unknown): Promise<void> =>
  AsyncStorage.setItem(key, JSON.stringify(value ?? null))

export const remove = (key: string): Promise<void> => AsyncStorage.removeItem(key)
