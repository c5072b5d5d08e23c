// The app's test preset puts the phone's `fetch` in place, and keeps Node's own under this name.
const { originalfetch } = globalThis as { originalfetch?: typeof fetch }
if (originalfetch) globalThis.fetch = originalfetch

export {}
