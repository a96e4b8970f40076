declare module '*/cn.ts?traditional' {
  export const cn: import('./cn.ts').Texts
}
