/** The newest entries of something that never ends. */
export class RecentList<T> {
  private entries: T[] = []

  constructor(private readonly limit: number) {}

  add(entry: T) {
    this.entries.push(entry)
    if (this.entries.length > this.limit) this.entries.shift()
  }

  all(): readonly T[] {
    return this.entries
  }
}
