export default function LoginPage() {
  return <button type="button">Login</button>
}
