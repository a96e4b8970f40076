export default function TrainingHome() {
  return null
}
