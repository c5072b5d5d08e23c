import { getFeedbackTime } from "./getFeedbackTime"

// Step 1 lasts 600 × 0.65 / (1.65^8 − 1) ≈ 7.23 seconds, and each next one 1.65 times as long.
test("the texts stay longer and longer, for ten minutes in all", () => {
  const seconds = [1, 2, 3, 4, 5, 6, 7, 8].map((step) => getFeedbackTime(step) / 1000)
  expect(seconds.slice(0, 3).map((time) => time.toFixed(2))).toEqual(["7.23", "11.93", "19.69"])
  expect(seconds.reduce((sum, time) => sum + time)).toBeCloseTo(600)
})
